import { FiltersSideSheet } from './FiltersSideSheet';
import type { SideSheetParams } from './openSideSheet';

/** What the right drawer shows. */
export function SideSheetContent({
  opening,
  title,
  sideSheetType,
  extraProps,
}: SideSheetParams & { opening: number }) {
  switch (sideSheetType) {
    case 'WIDGET_GRID_FILTERS':
      return <FiltersSideSheet key={opening} title={title} {...extraProps} />;
    default:
      return null;
  }
}
