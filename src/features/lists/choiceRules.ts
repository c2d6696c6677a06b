import type { Choice } from './useChoice';
import type { SortSpec, WidgetFilter } from './WidgetFilter';

/** What a list is narrowed and sorted by, and what it was until the platform has answered. */
export type ChosenEntry = Choice & { answered?: Choice };
type Entry = ChosenEntry & { sendingRequest?: boolean };
/** A sort that says nothing leaves the order as it is. */
type Asked = { filter: WidgetFilter; sort: Partial<SortSpec> };

/** For the reducer of a list that takes on a choice as it is made. One that fails has changed nothing, so it goes again. */
export const choiceRules = {
  request: ({ filter, sort }: Asked, { answered, ...entry }: Entry): ChosenEntry => ({
    filter,
    sort: { attribute: '', ...entry.sort, ...sort },
    answered: entry.sendingRequest ? answered : { filter: entry.filter, sort: entry.sort },
  }),
  failure: ({ answered }: Entry): ChosenEntry => ({ filter: answered?.filter, sort: answered?.sort }),
};
