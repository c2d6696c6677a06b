import type { OuterList } from './contract';

type ScrollView = { getScrollRef?: () => unknown; getInnerViewNode(): unknown };

/**
 * The lists in it measure where they stand, to draw what shows. They would do so from its upper edge, as if nobody had
 * scrolled, and draw what does not show; its content scrolls with them.
 */
export const outerList: OuterList = list => {
  const view = list?.getNativeScrollRef() as ScrollView | null | undefined;
  if (view) view.getScrollRef = view.getInnerViewNode;
};
