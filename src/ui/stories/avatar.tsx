import { AVATAR_STYLES, Avatar, type AvatarSize } from '../Avatar';
import { personPicture } from './samples';
import type { Kind } from './story';

export const avatar: Kind = {
  kind: 'Avatar',
  stories: {
    Basic: {
      draw: ({ select, text, boolean }) => (
        <Avatar
          size={select('Size', Object.keys(AVATAR_STYLES) as AvatarSize[], 'xs')}
          firstname={text('First Name', 'Ada')}
          lastname={text('Second Name', 'Lovelace')}
          uri={select('Image URI', { Image: personPicture, 'No Image': '' }, '')}
          icon={select('Icon', { Icon: 'account', 'No Icon': undefined }, undefined)}
          hasName={boolean('With Name', true)}
          isDark={boolean('Dark', true)}
        />
      ),
    },
  },
};
