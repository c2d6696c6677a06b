import type { IconName } from '#/theme/Icons';
import { InfoLabel } from '../InfoLabel';
import type { Kind } from './story';

export const infoLabel: Kind = {
  kind: 'Info Label',
  stories: {
    Basic: {
      draw: ({ text, select }) => (
        <InfoLabel
          icon={text('Icon', 'html-page') as IconName}
          label={text('Label', 'Document')}
          type={select('Type ', ['default', 'alert', 'correct', 'waiting'], 'default')}
        />
      ),
    },
  },
};
