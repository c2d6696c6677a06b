import { BadgeIcon, BadgeStatus, type BadgeTheme } from '../badges';
import type { Kind, Knobs } from './story';

const themes: BadgeTheme[] = ['light', 'dark', 'success', 'alert', 'error'];
const themeOf = ({ select }: Knobs) => select('Theme', themes, 'success');

export const badge: Kind = {
  kind: 'Badge',
  stories: {
    Status: {
      draw: knobs => <BadgeStatus theme={themeOf(knobs)} text={knobs.text('Label', 'Label').toUpperCase()} />,
    },
    Icon: {
      draw: knobs => <BadgeIcon theme={themeOf(knobs)} icon={knobs.text('Icon name', 'check')} />,
    },
  },
};
