import { Typography } from '#/theme/Typography';
import { Avatar } from '../Avatar';
import { ListView } from '../list/ListView';
import type { ListItemImage, ListViewItem } from '../list/ListViewItem';
import { ProgressBar } from '../list/ProgressBar';
import { Kept } from './Kept';
import { plainClick } from './reactions';
import { naturePicture } from './samples';
import type { Kind } from './story';

const images = {
  Picture: { uri: naturePicture },
  Large: { uri: naturePicture, size: 'large' },
  Centered: { uri: naturePicture, size: 'centered' },
  'Extra small': { uri: naturePicture, size: 'extra-small' },
  Round: { uri: naturePicture, size: 'small', roundedImage: true },
  Icon: { icon: 'video', size: 'small' },
  Folder: { icon: 'folder', size: 'small' },
  Component: { component: <Avatar size="md" firstname="Ada" />, size: 'small' },
  'Pure icon': { pureIcon: 'search', size: 'small' },
  Placeholder: {},
} satisfies Record<string, ListItemImage>;

const rowsOf = (title: string, image: ListItemImage): ListViewItem[] => {
  const row = (name: string, more: Partial<ListViewItem> = {}): ListViewItem => ({
    key: name,
    image,
    imagePlaceholder: { uri: naturePicture },
    onPress: plainClick,
    mainContent: <Typography typography="title_05">{title || name}</Typography>,
    secondaryContent: <Typography typography="subtitle">{name}</Typography>,
    ...more,
  });
  const transfer = (status: string) =>
    row(status, { progress: { status, progress: 0.4, onPress: plainClick }, onPressActions: plainClick });
  return [
    row('new', { badge: 'new', onPressActions: plainClick }),
    row('locked', { badge: 'locked', canEnter: false }),
    row('completed', { badge: 'completed', disabled: true, onPressActions: plainClick }),
    row('switched off', { playable: false, onPressActions: plainClick }),
    row('not for phones', { mobileDisabled: true }),
    ...['downloading', 'enqueued', 'errored', 'preparing'].map(transfer),
    row('folder', {
      isFolder: true,
      nestedList: [row('nested'), row('nested folder', { isFolder: true, nestedList: [row('deep')] })],
    }),
  ];
};

const choices = ['First', 'Second', 'Third'];

export const listView: Kind = {
  kind: 'List View',
  stories: {
    Rows: {
      layout: 'none',
      draw: ({ text, select, boolean }) => (
        <ListView
          data={rowsOf(text('Title', ''), select<ListItemImage>('Image', images, images.Picture))}
          searchList={boolean('Search list', false)}
          showSeparator={boolean('Separator', true)}
          renderRecord={<Typography typography="title_03">Above the rows</Typography>}
          renderFooterComponent={<Typography typography="title_03">Below the rows</Typography>}
        />
      ),
    },
    Choices: {
      layout: 'none',
      draw: () => (
        <Kept initial="First">
          {(chosen, choose) => (
            <ListView
              data={choices.flatMap(id => {
                const mainContent = <Typography typography="body">{id}</Typography>;
                const isChecked = id === chosen;
                return [
                  { key: id, mainContent, radioContent: { id, isChecked, onRadioSelected: choose } },
                  {
                    key: `${id} box`,
                    mainContent,
                    checkBoxContent: { isChecked, onCheckBoxPress: () => choose(id) },
                  },
                ];
              })}
            />
          )}
        </Kept>
      ),
    },
    'Progress bar': {
      layout: 'stretched',
      draw: ({ number, boolean }) => (
        <ProgressBar progress={number('Progress', 40)} alternateStyle={boolean('Alternate', false)} />
      ),
    },
  },
};
