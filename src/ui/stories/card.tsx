import { Icons } from '#/theme/Icons';
import { Card } from '../cards/Card';
import { reportClick } from './reactions';
import { naturePicture } from './samples';
import type { Kind } from './story';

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
  },
};
