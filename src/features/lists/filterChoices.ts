import { RADIO_FILTER_TYPE } from '#/core/appConstants/lists';
import type { FilterOption, OptionalFilter, WidgetFilter } from './WidgetFilter';

/** Whether a learner has narrowed a list by anything. */
export const hasChoice = ({ searchText, optional = [] }: WidgetFilter) =>
  Boolean(searchText) ||
  optional.some(({ items }) => items.some(item => item.checked && !item.defaultRadioButtons));

/** A press on an option: a radio filter moves its choice there, any other adds it or takes it back. */
export const choose = (filter: OptionalFilter, option: FilterOption): OptionalFilter => ({
  ...filter,
  items: filter.items.map(item => {
    const isPressed = item === option;
    if (filter.type === RADIO_FILTER_TYPE) return { ...item, checked: isPressed };
    return isPressed ? { ...item, checked: !item.checked } : item;
  }),
});

export const clear = (filter: OptionalFilter): OptionalFilter => ({
  ...filter,
  items: filter.items.map(item => ({ ...item, checked: item.defaultRadioButtons })),
});
