import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { type Transition as Contract, EASINGS, type Pose, REST } from './contract';

const PARTS = ['opacity', 'scale', 'translateX', 'translateY', 'rotate'] as const;
const valuesAt = (pose: Pose) => {
  const value = (part: keyof Pose) => new Animated.Value(pose[part] ?? REST[part]);
  return {
    opacity: value('opacity'),
    scale: value('scale'),
    translateX: value('translateX'),
    translateY: value('translateY'),
    rotate: value('rotate'),
  };
};

export const Transition: Contract = ({ to, from, duration, delay, easing, onEnd, style, ...view }) => {
  const [values] = useState(() => valuesAt(from ?? to));
  const goal = { ...REST, ...to };
  const isThere = useRef(!from);
  const end = useRef(onEnd);
  end.current = onEnd;

  useEffect(() => {
    if (isThere.current) {
      isThere.current = false;
      return;
    }
    const curve = Easing.bezier(...EASINGS[easing ?? 'in-out']);
    const timing = { duration, delay, easing: curve, useNativeDriver: true };
    const way = PARTS.map(part => Animated.timing(values[part], { ...timing, toValue: goal[part] }));
    const animation = Animated.parallel(way);
    animation.start(({ finished }) => finished && end.current?.());
    return animation.stop;
  }, [goal.opacity, goal.scale, goal.translateX, goal.translateY, goal.rotate]);

  const { opacity, scale, translateX, translateY } = values;
  const rotate = values.rotate.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  const transform = [{ translateX }, { translateY }, { scale }, { rotate }];
  return <Animated.View {...view} style={[style, { opacity, transform }]} />;
};
