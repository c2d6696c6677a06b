import { useEffect, useMemo } from 'react';

import { trackUserActivity } from '#/core/trackUserActivity';
import { ListSlate } from '#/features/lists/cards/ListSlate';
import { useAnswered } from '#/features/lists/cards/useAnswered';
import { hasChoice } from '#/features/lists/filterChoices';
import { openSideSheet } from '#/features/lists/sideSheet/openSideSheet';
import { type TextKey, t } from '#/i18n';
import { CardGrid } from '#/ui/cards/CardGrid';
import type { CustomChannelsProps } from './CustomChannelsWidget';
import type { WidgetItem } from './channelWidgetMapper';
import type { useChannelCards } from './useChannelCards';
import type { useCustomChannels } from './useCustomChannels';

type Data = ReturnType<typeof useCustomChannels>;
type Props = ReturnType<typeof useChannelCards> & { widget: CustomChannelsProps; data: Data };

const SORTS: [key: string, label: TextKey][] = [
  ['title-asc', 'standard.A-Z'],
  ['title-desc', 'standard.Z-A'],
  ['created-desc', 'standard.Newest to oldest'],
  ['created-asc', 'standard.Oldest to newest'],
];

/** Lets learners search, sort and narrow what is shown. */
function openFilters(widget: CustomChannelsProps, { chosen, defaultSort, choose }: Data) {
  const { filter, sort } = chosen();
  openSideSheet({
    title: t('standard.Filters'),
    sideSheetType: 'WIDGET_GRID_FILTERS',
    extraProps: {
      showSearchBar: Boolean(widget.showSearchBar),
      showFilters: widget.showFiltersSelector,
      hideClearFilterButton: widget.isLatestContent,
      currentFilter: filter,
      onChangeFilter: (changed, heard) => choose({ filter: changed }, heard),
      sortOptionEnabled: widget.showSortBy,
      sortingOptions: SORTS.map(([key, label]) => ({ key, value: t(label) })),
      currentSort: sort,
      defaultSort,
      onChangeSort: (changed, heard) => choose({ sort: changed }, heard),
      onClear: (cleared, filterCleared, heard) => choose({ sort: cleared, filter: filterCleared }, heard),
    },
  });
}

const NOTHING: WidgetItem[] = [];

/** What one channel holds. */
export function ChannelGrid({ widget, data, toCard, openCard }: Props) {
  const { canShowLoadMore, sorvella, showSortBy, showFiltersSelector, showSearchBar } = widget;
  const { entry, visibleItems } = data;
  const isAnswered = useAnswered(entry);
  useEffect(() => trackUserActivity('BF_3_1_View_channel')); // every drawing is counted

  const [channel] = entry?.channels ?? [];
  const items = (sorvella ? channel?.sorvellaSubItems : channel?.subItems) ?? NOTHING;
  const hasMore = canShowLoadMore && !sorvella && items.length > visibleItems;
  const cards = useMemo(
    () => items.slice(0, hasMore ? visibleItems : undefined).map(toCard),
    [items, hasMore, visibleItems, toCard],
  );
  const slate = <ListSlate entry={entry} canShowLoadMore={canShowLoadMore} />;
  if (!items.length && !isAnswered) return slate;
  return (
    <CardGrid
      items={cards}
      totalItems={items.length}
      onPressCard={openCard}
      filterHeader={
        showFiltersSelector || showSearchBar || showSortBy
          ? { onPress: () => openFilters(widget, data), showRedDot: hasChoice(entry?.filter ?? {}) }
          : undefined
      }
      loadMore={hasMore ? { onPressLoadMore: data.showMoreItems, isLoading: false } : undefined}
      renderEmptySlate={() => slate}
    />
  );
}
