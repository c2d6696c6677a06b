import { secondsToString } from '#/core/commonUtils';
import { getPlaceholderImage } from '#/core/placeholderImages';
import { accentColor, mainTextColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import type { ListViewItem } from '#/ui/list/ListViewItem';
import type { MyAssetItem } from './myAssetMapper';

export function toPlaylistRow(item: MyAssetItem, onPress: () => void): ListViewItem {
  const { id, title, owner, typeLabel, duration, imageUrl, type } = item;
  const length = duration ? `- ${secondsToString(duration)}` : '';
  return {
    key: String(id),
    isFolder: false,
    image: { uri: imageUrl, size: 'medium', roundedImage: false },
    imagePlaceholder: getPlaceholderImage(type),
    mainContent: (
      <Typography typography="body" numberOfLines={2} style={{ color: mainTextColor() }}>
        {title}
      </Typography>
    ),
    secondaryContent: owner ? (
      <Typography typography="link_02" numberOfLines={1} style={{ color: accentColor() }}>
        {owner}
      </Typography>
    ) : undefined,
    footerContent: (
      <Typography typography="link_02" numberOfLines={1} style={{ color: secondaryTextColor() }}>
        {`${typeLabel} ${length}`}
      </Typography>
    ),
    onPress,
  };
}
