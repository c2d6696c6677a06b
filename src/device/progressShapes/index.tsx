import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Transition } from '../Transition';
import { CHANGE, type ProgressShapes, RUNNING_PART, SPINNING_PART, TURN } from './contract';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Runs from 0 to 1 again and again. */
function useTurns() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, duration: TURN, easing: Easing.linear, useNativeDriver: true };
    const turning = Animated.loop(Animated.timing(turn, timing));
    turning.start();
    return turning.stop;
  }, [turn]);
  return turn;
}

function arcOf({ size, thickness, color }: { size: number; thickness: number; color: string }) {
  const radius = (size - thickness) / 2;
  const circle = {
    cx: size / 2,
    cy: size / 2,
    r: radius,
    fill: 'none',
    stroke: color,
    strokeWidth: thickness,
  };
  return { circle, length: 2 * Math.PI * radius };
}

const Spinner: ProgressShapes['Spinner'] = props => {
  const rotate = useTurns().interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const { circle, length } = arcOf(props);
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Svg width={props.size} height={props.size}>
        <Circle {...circle} strokeDasharray={[SPINNING_PART * length, length]} />
      </Svg>
    </Animated.View>
  );
};

const Ring: ProgressShapes['Ring'] = ({ unfilledColor, progress, ...props }) => {
  const { circle, length } = arcOf(props);
  const [filled] = useState(() => new Animated.Value(progress));
  const known = useRef(progress);
  useEffect(() => {
    if (known.current === progress) return;
    known.current = progress;
    const timing = { toValue: progress, duration: CHANGE, useNativeDriver: false };
    Animated.timing(filled, timing).start();
  }, [filled, progress]);

  return (
    <Svg width={props.size} height={props.size} style={styles.fromTop}>
      <Circle {...circle} stroke={unfilledColor} />
      <AnimatedCircle
        {...circle}
        strokeDasharray={[length, length]}
        strokeDashoffset={filled.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
      />
    </Svg>
  );
};

type PieceProps = { width: number; color: string };

function RunningPiece({ width, color }: PieceProps) {
  const translateX = useTurns().interpolate({
    inputRange: [0, 1],
    outputRange: [-RUNNING_PART * width, width],
  });
  const look = { width: RUNNING_PART * width, backgroundColor: color, transform: [{ translateX }] };
  return <Animated.View style={[StyleSheet.absoluteFill, look]} />;
}

const Bar: ProgressShapes['Bar'] = ({ thickness, color, unfilledColor, progress }) => {
  const [width, setWidth] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { height: thickness, backgroundColor: unfilledColor }]}
    >
      {width > 0 && progress === undefined && <RunningPiece width={width} color={color} />}
      {width > 0 && progress !== undefined && (
        <Transition
          to={{ translateX: (progress - 1) * width }}
          duration={CHANGE}
          style={[StyleSheet.absoluteFill, { backgroundColor: color }]}
        />
      )}
    </View>
  );
};

export const progressShapes: ProgressShapes = { Spinner, Ring, Bar };

const styles = StyleSheet.create({
  fromTop: { transform: [{ rotate: '-90deg' }] },
  track: { overflow: 'hidden', width: '100%' },
});
