import type { IconName } from '#/theme/Icons';
import { IconButton } from '../IconButton';
import { plainClick } from './reactions';
import type { Kind } from './story';

export const iconButtons: Kind = {
  kind: 'Icon Buttons',
  stories: {
    Simple: {
      draw: knobs => (
        <IconButton
          size={knobs.select('Simple Icon Size', ['large', 'small'], 'large')}
          theme={knobs.select('Simple Icon Theme', ['dark', 'light'], 'dark')}
          name={knobs.text('Simple Icon Name', 'account') as IconName}
          disabled={knobs.boolean('Simple Icon Disabled', false)}
          onPress={plainClick}
        />
      ),
    },
  },
};
