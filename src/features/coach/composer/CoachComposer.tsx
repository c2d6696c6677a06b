import { useRef, useState } from 'react';
import { TextInput, View } from 'react-native';

import { Transition } from '#/device/Transition';
import { t } from '#/i18n';
import { useUnfinished } from '#/navigation/leaving';
import { accentColor, cardAndListBackgroundColor, mainTextColor, secondaryTextColor } from '#/theme/colors';
import { Icons } from '#/theme/Icons';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { IconButton } from '#/ui/IconButton';
import { keepsFocus } from '#/ui/keepsFocus';
import { unframed } from '#/ui/TextInput/unframed';
import { DOUBLE_TAP } from '#/ui/useLayerPresses';
import { useDictation } from './useDictation';
import { VoicePanel } from './VoicePanel';

const LINE_HEIGHT = 21;
const MOST_LINES = 4;

type Props = {
  disabled?: boolean;
  onSendPress: (text: string) => void;
  onVoiceRecognized: (text: string) => void;
};

/** Where the learner writes or speaks to the coach. It grows with the lines of the text. */
export function CoachComposer({ disabled = false, onSendPress, onVoiceRecognized }: Props) {
  const styles = useStyles();
  const [text, setText] = useState('');
  useUnfinished(text.trim() !== '' && 'text');
  const { open, ...panel } = useDictation(onVoiceRecognized);
  const hasText = text.trimStart() !== '';
  const icon = Icons.get(hasText ? 'send' : 'vocal');

  const sentAt = useRef(0);
  const send = () => {
    sentAt.current = Date.now();
    setText('');
    onSendPress(text);
  };
  // The second tap of a double tap meets the microphone where the send button was.
  const speak = () => {
    if (Date.now() - sentAt.current > DOUBLE_TAP) open();
  };
  return (
    <View style={styles.bar}>
      <Transition
        to={{ opacity: panel.isOpen ? 0 : 1 }}
        duration={panel.isOpen ? 100 : 150}
        easing={panel.isOpen ? 'out' : 'in'}
        pointerEvents={panel.isOpen ? 'none' : 'auto'}
        style={styles.row}
      >
        <TextInput
          autoFocus
          multiline
          value={text}
          onChangeText={setText}
          placeholder={t('mobile.Type a message')}
          placeholderTextColor={secondaryTextColor()}
          accessibilityLabel={t('mobile.Type a message')}
          autoCapitalize="none"
          autoComplete="off"
          importantForAutofill="no"
          dataDetectorTypes="none"
          underlineColorAndroid="transparent"
          selectionColor={accentColor()}
          style={styles.input}
        />
        <View {...keepsFocus}>
          <IconButton
            name={icon}
            theme="dark"
            size="large"
            disabled={disabled}
            onPress={hasText ? send : speak}
          />
        </View>
      </Transition>
      <VoicePanel {...panel} />
    </View>
  );
}

const useStyles = themedStyles(() => ({
  bar: { backgroundColor: cardAndListBackgroundColor() },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 58, paddingHorizontal: 8 },
  input: {
    flex: 1,
    ...Typography.getStyle('body'),
    ...unframed,
    maxHeight: MOST_LINES * LINE_HEIGHT,
    marginVertical: 9,
    marginHorizontal: 8,
    padding: 0,
    color: mainTextColor(),
  },
}));
