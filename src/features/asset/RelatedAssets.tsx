import { Fragment } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { EMPTY_SLATE_HEIGHT, TYPE_ASSET } from '#/core/appConstants';
import { DetailSeparator } from '#/features/detail/DetailSection';
import { ListItem } from '#/ui/listItem/ListItem';
import { EmptySlate } from '#/ui/slates/EmptySlate';
import type { RelatedItem } from './assetRecords';

type Props = { items: RelatedItem[]; onPress: (item: RelatedItem) => void };

export function RelatedAssets({ items, onPress }: Props) {
  const { width } = useWindowDimensions();
  if (!items.length) {
    return (
      <View style={{ height: 2 * EMPTY_SLATE_HEIGHT, paddingTop: 32 }}>
        <EmptySlate width={width} height={EMPTY_SLATE_HEIGHT} />
      </View>
    );
  }
  return items.map((item, index) => (
    <Fragment key={item.id}>
      {index > 0 && <DetailSeparator />}
      <ListItem
        type="text"
        title={item.title}
        description={item.ownerName}
        isAuthorDescription
        imageUrl={item.imageUrl}
        contentType={TYPE_ASSET}
        rating={item.rating}
        onPressMain={() => onPress(item)}
      />
    </Fragment>
  ));
}
