import { View } from 'react-native';

import { Icons } from '#/theme/Icons';
import { AvatarListItem } from '../listItem/AvatarListItem';
import { CalendarListItem } from '../listItem/CalendarListItem';
import { ListItem } from '../listItem/ListItem';
import { OptionListItem } from '../OptionListItem';
import { plainClick } from './reactions';
import { naturePicture, personPicture } from './samples';
import type { Kind, Knobs } from './story';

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

const iconBadges = ['alert', 'success', 'locked', 'progress', 'failed', 'error', ''];

const contentTypes = [
  'elearning',
  'classroom',
  'webinar',
  'asset',
  'learning_plan',
  'contribute_link',
  'playlist',
  'external',
];

const actionOf = (knobs: Knobs) => ({
  type: knobs.select('Type', ['select', 'action', 'text'] as const, 'action'),
  disabled: knobs.boolean('Disabled', false),
  leftIcon: Icons.get(knobs.text('Left Icon Name', 'alert')),
  rightIcon: Icons.get(knobs.text('Right Icon Name', 'more-vert')),
  selected: knobs.boolean('Selected', false),
  spinner: knobs.boolean('Show spinner', false),
  showProgress: knobs.boolean('Show progress', false),
  progress: knobs.number('Progress', 0.5),
  onPressMain: plainClick,
  onPressLeftIcon: plainClick,
  onPressRightIcon: plainClick,
  onStop: plainClick,
});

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
            leftIcon={Icons.get(knobs.text('Left Icon Name', 'account'))}
            rightIcon={Icons.get(knobs.text('Right Icon Name', 'close'))}
            selected={knobs.boolean('Selected', false)}
            textInverted={knobs.boolean('Text inverted', false)}
            onPress={plainClick}
          />
        </View>
      ),
    },
    Avatar: {
      layout: 'stretched',
      draw: knobs => (
        <AvatarListItem
          title={knobs.text('Title', 'Title')}
          description={knobs.text('Description', 'Description')}
          {...actionOf(knobs)}
          avatarIcon={Icons.get(knobs.text('Avatar Icon Name', 'account'))}
          avatarFirstname={knobs.text('Name', 'Name')}
          avatarLastname={knobs.text('Lastname', 'Lastname')}
          avatarUrl={knobs.text('Avatar Url', personPicture)}
          badge={knobs.select('Badge', iconBadges, 'success')}
        />
      ),
    },
    Content: {
      layout: 'stretched',
      draw: knobs => (
        <ListItem
          title={knobs.text('Title', 'How to write a report that people read to the end')}
          description={knobs.text(
            'Description',
            'Short sentences, a clear order and one thought in each paragraph',
          )}
          {...actionOf(knobs)}
          imageUrl={knobs.text('Image Url', naturePicture)}
          badge={knobs.select('Badge', badges, 'new')}
          contentType={knobs.select('Content Type', contentTypes, 'elearning')}
          rating={knobs.number('Rating', 3)}
          isAuthorDescription={knobs.boolean('Description is Author', false)}
          showDivider={knobs.boolean('Show Divider', false)}
        />
      ),
    },
    Calendar: {
      layout: 'stretched',
      draw: knobs => (
        <CalendarListItem
          title={knobs.text('Title', 'First aid at work: what to do until the ambulance comes')}
          description={knobs.text('Description', '3 May 2027, 09:00 - 12:30, Room 4, Main Street 12')}
          {...actionOf(knobs)}
          date={new Date()}
        />
      ),
    },
  },
};
