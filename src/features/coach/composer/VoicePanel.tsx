import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Transition } from '#/device/Transition';
import { t } from '#/i18n';
import { accentColor, cardAndListBackgroundColor, mainTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { IconButton } from '#/ui/IconButton';
import { Pulse } from '../chat/Pulse';

const HEIGHT = 148;
const VOICE_PANEL_BOTTOM_PADDING = 16;
const IN_SIGHT = { opacity: 0.9, translateY: -VOICE_PANEL_BOTTOM_PADDING };
const BELOW = { opacity: 0, translateY: HEIGHT };

type Props = {
  isOpen: boolean;
  isHearing: boolean;
  textRecognized?: string;
  close: () => void;
  onClosed: () => void;
};

/** Lies over the composer while the learner speaks, and shows what was understood. */
export function VoicePanel({ isOpen, isHearing, textRecognized, close, onClosed }: Props) {
  const styles = useStyles();
  // A browser would scroll down to a panel that waits below the screen.
  const [isThere, setIsThere] = useState(false);
  if (isOpen && !isThere) setIsThere(true);
  if (!isThere) return null;

  const leave = () => {
    setIsThere(false);
    onClosed();
  };
  return (
    <Transition
      pointerEvents={isOpen ? 'auto' : 'none'}
      from={BELOW}
      to={isOpen ? IN_SIGHT : BELOW}
      duration={isOpen ? 300 : 200}
      easing={isOpen ? 'elastic' : 'out'}
      onEnd={() => !isOpen && leave()}
      style={styles.panel}
    >
      <View style={styles.animation}>{isHearing && <Pulse color={accentColor()} />}</View>
      <Heard text={textRecognized || t('mobile.Listening')} />
      <IconButton name="close" theme="dark" size="large" onPress={close} />
    </Transition>
  );
}

/** One line, whose end stays in sight. */
function Heard({ text }: { text: string }) {
  const styles = useStyles();
  const line = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={line}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => line.current?.scrollToEnd({ animated: false })}
      style={styles.line}
    >
      <Typography typography="body" style={styles.text}>
        {text}
      </Typography>
    </ScrollView>
  );
}

const useStyles = themedStyles(() => ({
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 16,
    backgroundColor: cardAndListBackgroundColor(),
  },
  animation: { width: 24, height: 24, justifyContent: 'center' },
  line: { flexGrow: 0, maxWidth: '100%' },
  text: { color: mainTextColor() },
}));
