import { Orientation } from 'expo-screen-orientation';
import { useEffect, useRef, useState } from 'react';
import { Dimensions } from 'react-native';

import { screen } from '#/device/screen';

type OrientationName = 'PORTRAIT' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT' | 'PORTRAITUPSIDEDOWN' | 'UNKNOWN';

const NAMES: Record<Orientation, OrientationName> = {
  [Orientation.UNKNOWN]: 'UNKNOWN',
  [Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [Orientation.PORTRAIT_DOWN]: 'PORTRAITUPSIDEDOWN',
  [Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

function currentOrientation(): OrientationName {
  const { width, height } = Dimensions.get('window');
  return width > height ? 'LANDSCAPE-RIGHT' : 'PORTRAIT';
}

/** How the learner holds the device. */
export function useOrientation(onTurn?: (orientation: OrientationName) => void) {
  const [orientation, setOrientation] = useState(currentOrientation);
  const latest = useRef(onTurn);
  latest.current = onTurn;
  useEffect(
    () =>
      screen.onTurn(turned => {
        setOrientation(NAMES[turned]);
        latest.current?.(NAMES[turned]);
      }),
    [],
  );
  return orientation;
}
