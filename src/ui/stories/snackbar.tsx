import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '../Button';
import { Snackbar, type SnackbarData } from '../Snackbar';
import type { Kind } from './story';

function OpenedSnackbar(data: SnackbarData) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button.Raised label="OPEN" icon="power" onPress={() => setVisible(true)} />
      <View style={{ alignSelf: 'stretch' }}>
        <Snackbar {...data} visible={visible} onClose={() => setVisible(false)} />
      </View>
    </>
  );
}

export const snackbar: Kind = {
  kind: 'Snackbar',
  stories: {
    Basic: {
      draw: knobs => (
        <OpenedSnackbar
          mode={knobs.select('Mode', ['EVENT', 'ERROR'], 'EVENT')}
          actionType={knobs.select('Action Type', ['TEXT', 'CLOSE', 'NONE'], 'TEXT')}
          duration={knobs.select('Duration', ['SHORT', 'LONG'], 'SHORT')}
          label={knobs.text('Label', 'Test label')}
          actionLabel={knobs.text('Action Label', 'Done')}
        />
      ),
    },
  },
};
