import { all, type SagaGenerator } from 'typed-redux-saga';

import { getOptionalFilterParams } from './optionalFilterService';
import type { OptionalFilter } from './WidgetFilter';

/**
 * Asks for a list that is narrowed by these filters. Where there are none yet, they are asked for beside it: hardly ever is
 * anything chosen in new ones. If a company has a filter of its own that begins with a choice, the list is asked for again.
 */
export function* besideFilters<Found>(
  held: OptionalFilter[] = [],
  filters: SagaGenerator<OptionalFilter[]>,
  ask: (optional: OptionalFilter[]) => SagaGenerator<Found>,
) {
  if (held.length) return { optional: held, found: yield* ask(held) };
  const { optional, found } = yield* all({ optional: filters, found: ask([]) });
  const isNarrowed = Object.keys(getOptionalFilterParams(optional)).length > 0;
  return { optional, found: isNarrowed ? yield* ask(optional) : found };
}
