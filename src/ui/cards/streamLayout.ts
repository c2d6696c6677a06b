import { cardLayout } from './cardLayout';

const {
  BOX_LAYOUT_WIDTH,
  CARD_MIN_WIDTH,
  MARGIN_HORIZONTAL,
  MAX_FLUID_LAYOUT_WIDTH,
  SEPARATOR_HORIZONTAL,
  SEPARATOR_SHORT_HORIZONTAL,
} = cardLayout;

/** A card stands in a slot, clear of its sides. */
export const SLOT_CLEARANCE = 4;

/** How many cards stand side by side in such a width, and how wide they are. */
function inRow(width: number, gap: number) {
  // A narrow stream has small gaps, and counts its cards all the same with the large one at its end.
  const room = SEPARATOR_HORIZONTAL + width - 2 * MARGIN_HORIZONTAL;
  const itemsForRow = Math.max(1, Math.floor(room / (CARD_MIN_WIDTH + gap)));
  const slot = (width - 2 * MARGIN_HORIZONTAL - (itemsForRow - 1) * gap) / itemsForRow;
  return { width, gap, itemsForRow, slot, itemWidth: slot - SLOT_CLEARANCE };
}

const isBoxed = (measured: number) => measured >= MAX_FLUID_LAYOUT_WIDTH;

export type StreamLayout = ReturnType<typeof streamLayout>;
export function streamLayout(measured: number) {
  const boxed = isBoxed(measured);
  const gap = boxed ? SEPARATOR_HORIZONTAL : SEPARATOR_SHORT_HORIZONTAL;
  return { boxed, ...inRow(boxed ? BOX_LAYOUT_WIDTH : measured, gap) };
}

export const gridLayout = (measured: number) =>
  inRow(isBoxed(measured) ? BOX_LAYOUT_WIDTH : measured, SEPARATOR_HORIZONTAL);

/** Where a step through a stream leads. One item of what was shown stays in view. */
export const stepFrom = (index: number, direction: -1 | 1, itemsForRow: number, count: number) =>
  Math.max(0, Math.min(index + direction * (itemsForRow - 1), count - itemsForRow));
