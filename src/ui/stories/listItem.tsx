import { View } from 'react-native';

import type { IconName } from '#/theme/Icons';
import { OptionListItem } from '../OptionListItem';
import { plainClick } from './reactions';
import type { Kind } from './story';

const badges = [
  'new',
  'expiring',
  'outdated',
  'progress',
  'done',
  'locked',
  'private',
  'unpublished',
  'moderated',
  'waiting',
  'overbooking',
  'preparing',
  'uploading',
  '',
];

export const listItem: Kind = {
  kind: 'List Item',
  stories: {
    Simple: {
      draw: knobs => (
        <View style={{ width: '100%' }}>
          <OptionListItem
            title={knobs.text('Title', 'Title')}
            description={knobs.text('Description', 'Description')}
            type={knobs.select(
              'Type',
              { select: 'select', toggle: 'toggle', navigate: 'text', badge: 'badge' },
              'text',
            )}
            badge={knobs.select('Badge', badges, 'new')}
            disabled={knobs.boolean('Disabled', false)}
            leftIcon={knobs.text('Left Icon Name', 'account') as IconName}
            rightIcon={knobs.text('Right Icon Name', 'close') as IconName}
            selected={knobs.boolean('Selected', false)}
            textInverted={knobs.boolean('Text inverted', false)}
            onPress={plainClick}
          />
        </View>
      ),
    },
  },
};
