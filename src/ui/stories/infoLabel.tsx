import { Icons } from '#/theme/Icons';
import { InfoLabel } from '../InfoLabel';
import type { Kind } from './story';

export const infoLabel: Kind = {
  kind: 'Info Label',
  stories: {
    Basic: {
      draw: ({ text, select }) => (
        <InfoLabel
          icon={Icons.get(text('Icon', 'html-page'))}
          label={text('Label', 'Document')}
          type={select('Type ', ['default', 'alert', 'correct', 'waiting'], 'default')}
        />
      ),
    },
  },
};
