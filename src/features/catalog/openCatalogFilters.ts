import { DEFAULT_SORT, DEFAULT_VIRTUAL_SORT } from '#/core/appConstants/lists';
import type { ActionCallbacks } from '#/core/requests/family';
import type { WidgetEntry } from '#/core/requests/widgetReducer';
import { openSideSheet } from '#/features/lists/sideSheet/openSideSheet';
import type { Choice } from '#/features/lists/useChoice';
import type { WidgetFilter } from '#/features/lists/WidgetFilter';
import { type TextKey, t } from '#/i18n';
import type { CatalogWidgetState } from './catalogsReducer';

const toOptions = (labels: [string, TextKey][]) => labels.map(([key, label]) => ({ key, value: t(label) }));
const sortings: [string, TextKey][] = [
  ['item_id-desc', 'standard.Newest to oldest'],
  ['item_id-asc', 'standard.Oldest to newest'],
  ['item_code-asc', 'mobile.Code ascending order'],
  ['item_code-desc', 'mobile.Code descending order'],
  ['item_name-asc', 'mobile.Name ascending order'],
  ['item_name-desc', 'mobile.Name descending order'],
  ['item_price-asc', 'standard.lowest first'],
  ['item_price-desc', 'standard.highest first'],
];
const marketplaceSortings: [string, TextKey][] = [
  ['popularity-desc', 'marketplace.Popularity'],
  ['title-asc', 'standard.Title'],
  ['created-asc', 'standard.Published'],
  ['relevance-asc', 'marketplace.Relevance'],
];

/** Companies choose which filters the app offers, and in which order. */
function offered({ optional, ...filter }: WidgetFilter, codes: string[]): WidgetFilter {
  if (codes.includes('filter_all')) return { ...filter, optional };
  return { ...filter, optional: codes.flatMap(code => optional?.filter(each => each.code === code) ?? []) };
}

type Options = {
  entry?: WidgetEntry<CatalogWidgetState>;
  isVirtual: boolean;
  sortOptionEnabled?: boolean;
  /** The codes of the filters that the company offers. */
  codes: string[];
  onChange: (choice: Choice, heard: ActionCallbacks) => void;
};

export const openCatalogFilters = ({ entry, isVirtual, sortOptionEnabled, codes, onChange }: Options) =>
  openSideSheet({
    title: t('standard.Filters'),
    sideSheetType: 'WIDGET_GRID_FILTERS',
    extraProps: {
      showSearchBar: true,
      showFilters: !isVirtual,
      currentFilter: offered(entry?.filter ?? {}, codes),
      defaultSort: isVirtual ? DEFAULT_VIRTUAL_SORT : DEFAULT_SORT,
      currentSort: entry?.sort,
      sortOptionEnabled,
      sortingOptions: toOptions(isVirtual ? marketplaceSortings : sortings),
      onChangeFilter: (filter, heard) => onChange({ filter }, heard),
      onChangeSort: (sort, heard) => onChange({ sort }, heard),
      onClear: (sort, filter, heard) => onChange({ sort, filter }, heard),
    },
  });
