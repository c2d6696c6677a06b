import { Image } from 'expo-image';

import { Typography } from '#/theme/Typography';
import { naturePicture } from './samples';
import type { Kind } from './story';

export const uiKit: Kind = {
  kind: 'TARVELO',
  stories: {
    'UI KIT': {
      draw: () => (
        <>
          <Image source={naturePicture} style={{ width: 512, height: 512 }} />
          <Typography typography="title_01">TARVELO UI KIT</Typography>
        </>
      ),
    },
  },
};
