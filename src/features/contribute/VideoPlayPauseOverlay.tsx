import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { identifierOf } from '#/core/accessibilityProperties';
import { backgroundColor, mediaShadeBelow } from '#/theme/colors';
import { Icon } from '#/ui/Icon';
import { MediaTimeSlider } from '#/ui/MediaTimeSlider';
import { nameOfIcon } from '#/ui/nameOfIcon';
import { Touchable } from '#/ui/Touchable';

type Props = {
  disabled?: boolean;
  paused?: boolean;
  /** Both in seconds. */
  duration?: number;
  currentPosition?: number;
  onPlayPausePress: () => void;
  onSlidingStart: () => void;
  onSlidingComplete: (seconds: number) => void;
};

export const VideoPlayPauseOverlay = ({
  disabled = false,
  paused = true,
  duration = 0,
  currentPosition = 0,
  ...on
}: Props) => (
  <LinearGradient
    colors={['transparent', 'transparent', mediaShadeBelow]}
    locations={[0, 0.7, 1]}
    pointerEvents="box-none"
    style={StyleSheet.absoluteFill}
  >
    <View pointerEvents="box-none" style={styles.middle}>
      <Touchable
        identifier={identifierOf('video_play_pause')}
        accessibilityLabel={nameOfIcon(paused ? 'play' : 'pause')}
        theme="light"
        disabled={disabled}
        onPress={on.onPlayPausePress}
        style={styles.button}
      >
        <Icon name={paused ? 'play' : 'pause'} size={40} color={backgroundColor()} />
      </Touchable>
    </View>
    <View style={styles.slider}>
      <MediaTimeSlider
        readOnly={disabled}
        duration={duration}
        currentTime={currentPosition}
        onSlidingStart={on.onSlidingStart}
        onSlidingComplete={on.onSlidingComplete}
      />
    </View>
  </LinearGradient>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { padding: 8, borderRadius: 28 },
  slider: { height: 32, justifyContent: 'center', marginHorizontal: 8 },
});
