import { Icons } from '#/theme/Icons';
import { Card } from '../cards/Card';
import type { CardData } from '../cards/CardData';
import { CardGrid } from '../cards/CardGrid';
import { CardStream } from '../cards/CardStream';
import { reportClick } from './reactions';
import { naturePicture } from './samples';
import type { Kind } from './story';

const cards = (count: number): CardData[] =>
  Array.from({ length: count }, (_, at) => ({
    title: `Card ${at + 1}`,
    subTitle: 'Subtitle',
    headerImage: { uri: naturePicture },
    typeIcon: 'youtube',
    typeLabel: 'youtube',
  }));

export const card: Kind = {
  kind: 'Card',
  stories: {
    Basic: {
      draw: knobs => (
        <Card
          title={knobs.text('Card title', 'Title')}
          subTitle={knobs.text('Card subtitle', 'Subtitle')}
          headerImage={{
            uri: knobs.select('Image', { Image: naturePicture, 'No Image': 'No Image' }, naturePicture),
          }}
          typeIcon={Icons.getUntyped(knobs.text('Icon type', 'youtube'))}
          typeLabel={knobs.text('Label type', 'youtube')}
          stacks={knobs.boolean('Stacked', true)}
          width={knobs.number('Width', 200)}
          item={{}}
          cardAction={{ type: 'ELLIPSIS-VERT', onPress: reportClick }}
          accessibilityLabel="title"
        />
      ),
    },
    Stream: {
      layout: 'none',
      draw: knobs => (
        <CardStream
          title={knobs.text('Title', 'Title')}
          subTitle={knobs.text('Subtitle', 'Subtitle')}
          items={cards(knobs.number('Cards', 8))}
          maxItemsToRender={knobs.number('Most cards', 6)}
          onPressSeeAll={reportClick}
          onPressCard={reportClick}
        />
      ),
    },
    Grid: {
      layout: 'none',
      draw: knobs => (
        <CardGrid
          items={cards(knobs.number('Cards', 8))}
          totalItems={knobs.number('Total', 20)}
          filterHeader={{ onPress: reportClick, showRedDot: knobs.boolean('Filtered', true) }}
          categoriesHeader={{ onPress: reportClick }}
          loadMore={{ onPressLoadMore: reportClick, isLoading: knobs.boolean('Loading', false) }}
          onPressCard={reportClick}
        />
      ),
    },
  },
};
