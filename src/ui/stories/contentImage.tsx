import { Image } from 'expo-image';

import { naturePicture } from './samples';
import type { Kind } from './story';

export const contentImage: Kind = {
  kind: 'Content image',
  stories: {
    Basic: {
      layout: 'stretched',
      draw: ({ text }) => (
        <Image
          accessibilityLabel="acc-content-image"
          source={text('Image URI', naturePicture)}
          contentFit="contain"
          style={{ height: 300 }}
        />
      ),
    },
  },
};
