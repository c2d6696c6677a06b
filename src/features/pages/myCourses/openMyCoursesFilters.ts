import type { ActionCallbacks } from '#/core/requests/family';
import { openSideSheet } from '#/features/lists/sideSheet/openSideSheet';
import type { Choice } from '#/features/lists/useChoice';
import type { SortSpec } from '#/features/lists/WidgetFilter';
import { type TextKey, t } from '#/i18n';
import type { Props } from './MyCoursesAndLPWidget';

const SORTS: [key: string, label: TextKey][] = [
  ['alpha_asc', 'standard.A-Z'],
  ['alpha_desc', 'standard.Z-A'],
  ['enrolled_date_desc', 'standard.Newest to oldest'],
  ['enrolled_date_asc', 'standard.Oldest to newest'],
  ['code_asc', 'mobile.Code ascending order'],
  ['code_desc', 'mobile.Code descending order'],
];

/** The list knows a sort as one word, the side sheet as two. */
function toSortSpec(sort: string): SortSpec {
  const end = sort.lastIndexOf('_');
  return { attribute: sort.slice(0, end), direction: sort.slice(end + 1) };
}

/** Lets learners search, sort and narrow the list, which may still wait for what they have chosen. */
export function openMyCoursesFilters(
  { showSearch, showFilters, showSortBy }: Props,
  chosen: Required<Choice>,
  choose: (choice: Choice, heard: ActionCallbacks) => void,
) {
  openSideSheet({
    title: t('standard.Filters'),
    sideSheetType: 'WIDGET_GRID_FILTERS',
    extraProps: {
      showSearchBar: Boolean(showSearch),
      showFilters,
      currentFilter: chosen.filter,
      onChangeFilter: (filter, heard) => choose({ filter }, heard),
      sortOptionEnabled: showSortBy,
      sortingOptions: SORTS.map(([key, label]) => ({ key, value: t(label) })),
      currentSort: toSortSpec(chosen.sort.attribute),
      onChangeSort: (sort, heard) => choose({ sort }, heard),
      onClear: (_, filter, heard) => choose({ filter }, heard),
    },
  });
}
