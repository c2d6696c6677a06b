import { useState } from 'react';

import { Toggle } from '../Toggle';
import type { Kind } from './story';

function TurnedToggle({ disabled }: { disabled: boolean }) {
  const [on, setOn] = useState(false);
  return <Toggle on={on} onPress={() => setOn(!on)} disabled={disabled} accessibilityLabel="toggle_test" />;
}

export const selectionControls: Kind = {
  kind: 'Selection Controls',
  stories: {
    Toggle: { draw: knobs => <TurnedToggle disabled={knobs.boolean('Disabled', false)} /> },
  },
};
