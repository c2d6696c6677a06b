import { useContext } from 'react';

import { type IconName, Icons } from '#/theme/Icons';
import { BottomSheetContext, BottomSheetProvider } from '../BottomSheetProvider';
import { Button } from '../Button';
import { InMiddle } from './InMiddle';
import type { Kind } from './story';

function SheetOpener({ label, leftIcon }: { label: string; leftIcon: IconName }) {
  const { showBottomSheet, hideBottomSheet } = useContext(BottomSheetContext);
  const row = { title: label, type: 'text', leftIcon, onPress: hideBottomSheet } as const;
  return <Button.Raised label="OPEN" icon="power" onPress={() => showBottomSheet([row, row])} />;
}

export const bottomSheet: Kind = {
  kind: 'BottomSheet',
  stories: {
    Basic: {
      layout: 'none',
      draw: knobs => (
        <BottomSheetProvider>
          <InMiddle>
            <SheetOpener
              label={knobs.text('Label', 'Test label')}
              leftIcon={Icons.get(knobs.text('Left icon', 'account'))}
            />
          </InMiddle>
        </BottomSheetProvider>
      ),
    },
  },
};
