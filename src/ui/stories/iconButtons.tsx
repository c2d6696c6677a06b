import { type ComponentProps, useState } from 'react';

import { Icons } from '#/theme/Icons';
import { Typography } from '#/theme/Typography';
import { FabGroup } from '../Fab';
import { IconButton } from '../IconButton';
import { plainClick } from './reactions';
import type { Kind } from './story';

type FloatingProps = Pick<ComponentProps<typeof FabGroup>, 'size' | 'theme' | 'icon'>;

function Floating(props: FloatingProps) {
  const [active, setActive] = useState(false);
  return (
    <FabGroup
      {...props}
      active={active}
      fabButtonsData={[
        { icon: 'account', label: 'Build page', onPress() {} },
        { icon: 'download', label: 'Navigate', onPress() {} },
      ]}
      onPress={() => setActive(!active)}
    />
  );
}

export const iconButtons: Kind = {
  kind: 'Icon Buttons',
  stories: {
    Simple: {
      draw: knobs => (
        <IconButton
          size={knobs.select('Simple Icon Size', ['large', 'small'], 'large')}
          theme={knobs.select('Simple Icon Theme', ['dark', 'light'], 'dark')}
          name={Icons.get(knobs.text('Simple Icon Name', 'account'))}
          disabled={knobs.boolean('Simple Icon Disabled', false)}
          onPress={plainClick}
        />
      ),
    },
    Floating: {
      draw: knobs => (
        <Floating
          size={knobs.select('Floating ButtonSize', ['large', 'small'], 'large')}
          theme={knobs.select('Floating Button Theme', ['primary', 'secondary'], 'primary')}
          icon={Icons.get(knobs.text('Floating Button Icon Name', 'plus'))}
        />
      ),
    },
    Raised: { draw: () => <Typography typography="title_01">TODO</Typography> },
  },
};
