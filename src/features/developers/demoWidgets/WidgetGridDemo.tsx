import { memo, useState } from 'react';

import type { WidgetProps } from '#/navigation/pages/pageComposer';
import { CardGrid } from '#/ui/cards/CardGrid';
import { chance, generateRandomCardData, onPressCard } from './demoCards';
import { useDemoData } from './useDemoData';

/** A grid of made-up cards, other ones whenever it is drawn. */
export const WidgetGridDemo = memo((widget: WidgetProps) => {
  const onPressLoadMore = useDemoData(widget);
  const [showRedDot, setShowRedDot] = useState(false);
  const headerButton = () =>
    chance() ? { onPress: () => setShowRedDot(!showRedDot), showRedDot } : undefined;
  return (
    <CardGrid
      items={generateRandomCardData()}
      onPressCard={onPressCard}
      categoriesHeader={headerButton()}
      filterHeader={headerButton()}
      loadMore={widget.canShowLoadMore && chance() ? { onPressLoadMore, isLoading: false } : undefined}
    />
  );
});
