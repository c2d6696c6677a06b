import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Transition } from '#/device/Transition';

type Props<Name extends string> = { views: Record<Name, ReactNode>; shown: Name };

/** Shows one of several views. When that changes, the new one appears while the last one goes. */
export function CrossFade<Name extends string>({ views, shown }: Props<Name>) {
  const [{ current, leaving }, setLayers] = useState<{ current: Name; leaving?: Name }>({ current: shown });
  if (current !== shown) setLayers({ current: shown, leaving: current });

  const layers = leaving && leaving !== current ? [leaving, current] : [current];
  return layers.map(name => {
    const isLeaving = name !== current;
    return (
      <Transition
        key={name}
        from={leaving && !isLeaving ? { opacity: 0 } : undefined}
        to={{ opacity: isLeaving ? 0 : 1 }}
        duration={250}
        easing={isLeaving ? 'out' : 'in'}
        onEnd={() => setLayers(layers => ({ current: layers.current }))}
        pointerEvents={isLeaving ? 'none' : 'auto'}
        aria-hidden={isLeaving}
        style={StyleSheet.absoluteFill}
      >
        {views[name]}
      </Transition>
    );
  });
}
