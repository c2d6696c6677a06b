import { Card } from './Card';
import type { CardData } from './CardData';

type Props<Item> = { data: CardData<Item>; width: number; onPress: (item: Item) => void };

/** The card of one item of a stream or a grid. */
export const ItemCard = <Item,>({ data: { extraData, ...card }, width, onPress }: Props<Item>) => (
  <Card {...card} width={width} item={extraData as Item} onPress={onPress} accessibilityLabel={card.title} />
);
