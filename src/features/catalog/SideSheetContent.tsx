import { LpPresentationSideSheet } from '#/features/course/learningPlan/LpPresentationSideSheet';
import { FiltersSideSheet } from '#/features/lists/sideSheet/FiltersSideSheet';
import type { SideSheetParams } from '#/features/lists/sideSheet/openSideSheet';
import { CategoriesSideSheet } from './CategoriesSideSheet';

type Props = SideSheetParams & { opening: number };

/** What the right drawer shows. */
export function SideSheetContent({ opening, title, ...sheet }: Props) {
  switch (sheet.sideSheetType) {
    case 'WIDGET_GRID_FILTERS':
      return <FiltersSideSheet key={opening} title={title} {...sheet.extraProps} />;
    case 'WIDGET_CATALOG_CATEGORIES':
      return <CategoriesSideSheet key={opening} title={title} {...sheet.extraProps} />;
    case 'LP_PRESENTATION':
      return <LpPresentationSideSheet key={opening} title={title} {...sheet.extraProps} />;
    default:
      return null;
  }
}
