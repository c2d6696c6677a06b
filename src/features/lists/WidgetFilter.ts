import type { CHECKBOX_FILTER_TYPE, RADIO_FILTER_TYPE } from '#/core/appConstants/lists';

export type FilterOption = {
  name?: string;
  /** Drawn in place of a name. */
  customComponentLabelParams?: {
    customComponentType: 'STARS';
    params: { starsSelected: number; totalStars: number };
  };
  value: string;
  checked: boolean;
  /** How clearing the filters leaves it. In a radio filter it marks the option that filters nothing. */
  defaultRadioButtons: boolean;
};

/** One of the groups of options by which learners narrow a list. */
export type OptionalFilter = {
  title: string;
  type: typeof RADIO_FILTER_TYPE | typeof CHECKBOX_FILTER_TYPE;
  /** What the platform calls it. */
  code: string;
  /** Only what has all of the checked values is listed. */
  isJoin?: boolean;
  items: FilterOption[];
};

/** What a widget's list is narrowed by. */
export type WidgetFilter = {
  searchText?: string;
  optional?: OptionalFilter[];
  /** Of a catalogue; nothing for all categories. */
  categoryId?: string | null;
};

export type SortSpec = { attribute: string; direction?: string };

/** The key is the attribute and the direction, joined by a sign. */
export type SortingOption = { key: string; value: string };
