import { useRef, useState } from 'react';

import { DEFAULT_SORT } from '#/core/appConstants/lists';
import { trackUserActivity } from '#/core/trackUserActivity';
import { choose, clear } from '../filterChoices';
import type { FilterOption, OptionalFilter, SortSpec } from '../WidgetFilter';
import type { FiltersSideSheetProps } from './openSideSheet';

const TYPING_PAUSE = 300;
/** Fewer letters find too much, unless somebody asks for them. */
const ENOUGH_TO_SEARCH = 3;

/** What is chosen in the sheet. The list behind it is told at once, as there is no button to apply it. */
export function useFilterSheet({
  currentFilter,
  defaultSort,
  currentSort = defaultSort,
  onChangeFilter,
  onChangeSort,
  onClear,
}: FiltersSideSheetProps) {
  const [searchText, setSearchText] = useState(currentFilter.searchText ?? '');
  const [optional, setOptional] = useState(currentFilter.optional ?? []);
  const [sort, setSort] = useState<SortSpec>({ ...DEFAULT_SORT, ...currentSort });
  const delayed = useRef<ReturnType<typeof setTimeout>>(undefined);

  const change = (text: string, filters: OptionalFilter[]) => {
    clearTimeout(delayed.current);
    setSearchText(text);
    setOptional(filters);
  };
  const send = (text: string, filters = optional) => {
    change(text, filters);
    onChangeFilter?.({ searchText: text || undefined, optional: filters });
  };

  return {
    filter: { searchText, optional },
    sort,
    search: send,
    typeSearch(text: string) {
      change(text, optional);
      if (text && text.length < ENOUGH_TO_SEARCH) return;
      delayed.current = setTimeout(send, TYPING_PAUSE, text);
    },
    press(filter: OptionalFilter, option: FilterOption) {
      send(
        searchText,
        optional.map(each => (each === filter ? choose(filter, option) : each)),
      );
    },
    sortBy(chosen: SortSpec) {
      setSort(chosen);
      onChangeSort(chosen);
    },
    clear() {
      trackUserActivity('RESET_FILTERS');
      const cleared = optional.map(clear);
      const clearedSort = defaultSort ?? sort;
      change('', cleared);
      setSort(clearedSort);
      onClear?.(clearedSort, { optional: cleared });
    },
  };
}
