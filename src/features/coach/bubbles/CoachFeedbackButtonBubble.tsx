import { View } from 'react-native';

import type { QuickReply } from '../chatMessage';
import { FeedbackRow } from './FeedbackRow';

type Props = { text: string; button: string; onPressChip: (chip: QuickReply) => void };

export const CoachFeedbackButtonBubble = (props: Props) =>
  props.text && props.button ? <FeedbackRow {...props} /> : <View />;
