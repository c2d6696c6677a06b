import { StyleSheet, View } from 'react-native';

import { CHANGE, type ProgressShapes, RUNNING_PART, SPINNING_PART, TURN } from './contract';

type ArcProps = { size: number; thickness: number; color: string; part: number };

const Arc = ({ size, thickness, color, part }: ArcProps) => (
  <circle
    cx={size / 2}
    cy={size / 2}
    r={(size - thickness) / 2}
    fill="none"
    stroke={color}
    strokeWidth={thickness}
    pathLength={1}
    style={{ strokeDasharray: `${part} 1`, transition: `stroke-dasharray ${CHANGE}ms` }}
  />
);

export const progressShapes: ProgressShapes = {
  Spinner: circle => (
    <View style={styles.spinning}>
      <svg width={circle.size} height={circle.size} aria-hidden>
        <Arc {...circle} part={SPINNING_PART} />
      </svg>
    </View>
  ),
  Ring: ({ unfilledColor, progress, ...circle }) => (
    <svg width={circle.size} height={circle.size} style={{ transform: 'rotate(-90deg)' }} aria-hidden>
      <Arc {...circle} color={unfilledColor} part={1} />
      <Arc {...circle} part={progress} />
    </svg>
  ),
  Bar: ({ thickness, color, unfilledColor, progress }) => (
    <View style={[styles.track, { height: thickness, backgroundColor: unfilledColor }]}>
      <View
        style={[
          styles.filled,
          { backgroundColor: color },
          progress === undefined ? styles.running : { width: `${progress * 100}%` },
        ]}
      />
    </View>
  ),
};

const forever = { animationIterationCount: 'infinite', animationTimingFunction: 'linear' };
const styles = StyleSheet.create({
  spinning: {
    ...forever,
    animationDuration: `${TURN}ms`,
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
  } as object,
  track: { overflow: 'hidden', width: '100%' },
  filled: { height: '100%', transitionProperty: 'width', transitionDuration: `${CHANGE}ms` } as object,
  running: {
    ...forever,
    width: `${RUNNING_PART * 100}%`,
    animationDuration: `${TURN}ms`,
    animationKeyframes: {
      from: { transform: 'translateX(-100%)' },
      to: { transform: `translateX(${100 / RUNNING_PART}%)` },
    },
  } as object,
});
