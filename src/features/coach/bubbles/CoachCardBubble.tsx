import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { getPlaceholderImage } from '#/core/placeholderImages';
import { trackUserActivity } from '#/core/trackUserActivity';
import { Picture } from '#/device/Picture';
import { mainTextColor, secondaryTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Identifier } from '#/ui/Identifier';
import type { CoachCard } from '../chatMessage';
import { type OpenCard, useOpenCard } from './useOpenCard';

/** A card as large as the chat lets it be. Its picture opens it. */
export function LargeCard({ card, onPress }: { card: CoachCard; onPress: () => void }) {
  const styles = useStyles();
  const { coverImageUrl, title, description, subType } = card;
  const [failed, setFailed] = useState<string>();
  const hasCover = coverImageUrl && coverImageUrl !== failed;
  return (
    <View style={styles.card}>
      <Pressable accessibilityRole="button" accessibilityLabel={title} onPress={onPress}>
        <Identifier name="virtual-coach-card-view" />
        <Picture
          source={hasCover ? { uri: coverImageUrl } : getPlaceholderImage(subType)}
          onError={() => setFailed(coverImageUrl)}
          style={styles.cover}
        />
      </Pressable>
      <Typography typography="title_04" numberOfLines={2} ellipsizeMode="tail" style={styles.title}>
        {title}
      </Typography>
      <Typography typography="body" numberOfLines={2} ellipsizeMode="tail" style={styles.description}>
        {description}
      </Typography>
    </View>
  );
}

export function CoachCardBubble({ card, ...open }: OpenCard & { card: CoachCard }) {
  const openCard = useOpenCard(open);
  return <LargeCard card={card} onPress={() => openCard(card, () => trackUserActivity('SUGGESTION_CARD'))} />;
}

const useStyles = themedStyles(() => ({
  card: { width: '100%', maxWidth: 450, gap: 4 },
  cover: { width: '100%', aspectRatio: 2 },
  title: { color: mainTextColor() },
  description: { color: secondaryTextColor() },
}));
