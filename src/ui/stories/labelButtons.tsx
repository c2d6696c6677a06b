import { Button, type ButtonTheme } from '../Button';
import { reportClick } from './reactions';
import type { Kind, Story } from './story';

const story = (Kind: typeof Button.Text, themes: ButtonTheme[]): Story => ({
  layout: 'stretched',
  draw: ({ select, boolean }) => (
    <Kind
      label="click"
      upperCase
      theme={select('Selected', themes, 'primary')}
      disabled={boolean('Disabled', false)}
      fullWidth={boolean('Full Width', false)}
      icon={boolean('With Icon', false) ? 'document' : undefined}
      loading={boolean('Loading', false)}
      onPress={reportClick}
    />
  ),
});

export const labelButtons: Kind = {
  kind: 'Label Buttons',
  stories: {
    Raised: story(Button.Raised, ['primary', 'secondary']),
    Text: story(Button.Text, ['primary', 'secondary', 'alert', 'negative']),
    Outlined: story(Button.Outlined, ['primary', 'negative']),
  },
};
