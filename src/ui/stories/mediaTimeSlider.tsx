import { View } from 'react-native';

import { MediaTimeSlider } from '../MediaTimeSlider';
import { Kept } from './Kept';
import type { Kind } from './story';

export const mediaTimeSlider: Kind = {
  kind: 'Media time',
  stories: {
    Slider: {
      layout: 'stretched',
      draw(knobs) {
        const initial = knobs.number('Time', 65);
        const duration = knobs.number('Duration', 600);
        const readOnly = knobs.boolean('Read only', false);
        return (
          <View style={{ padding: 16, backgroundColor: 'black' }}>
            <Kept key={initial} initial={initial}>
              {(currentTime, setTime) => (
                <MediaTimeSlider {...{ currentTime, duration, readOnly }} onSlidingComplete={setTime} />
              )}
            </Kept>
          </View>
        );
      },
    },
  },
};
