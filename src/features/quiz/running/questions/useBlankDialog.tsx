import { useLayoutEffect, useState } from 'react';

import { accessibilityProperties } from '#/core/accessibilityProperties';
import { t } from '#/i18n';
import { type ModalDialogData, useModalDialogContext } from '#/ui/ModalDialog/ModalDialogContext';
import { TextInput } from '#/ui/TextInput/TextInput';

/** Gives a function that asks for the word of a blank, beginning with what it is now. */
export function useBlankDialog(onConfirm: (marker: string, text: string) => void) {
  const { showModalDialog, updateContentModalDialog, hideModalDialog } = useModalDialogContext();
  const [edited, setEdited] = useState<{ marker: string; text: string }>();

  const close = () => {
    setEdited(undefined);
    hideModalDialog(true);
  };
  const confirm = () => {
    if (edited) onConfirm(edited.marker, edited.text);
    close();
  };
  const draw = (text: string): ModalDialogData => ({
    titleText: t('standard.Fill in the blank'),
    content: (
      <TextInput
        {...accessibilityProperties('fill_in_the_blank', t('standard._ANSWER'))}
        label={t('standard._ANSWER')}
        mandatory
        text={text}
        onChangeText={typed => setEdited(now => now && { ...now, text: typed })}
        onSubmitEditing={confirm}
      />
    ),
    buttons: [
      { text: t('standard.Cancel'), theme: 'secondary', action: close },
      { text: t('standard.Confirm'), theme: 'primary', action: confirm },
    ],
    onClose: close,
  });
  // Within the keystroke: a field that hears of its text later loses letters, and its caret.
  useLayoutEffect(() => {
    if (!edited) return;
    showModalDialog(draw(edited.text));
    updateContentModalDialog(draw(edited.text));
  }, [edited]);

  return (marker: string, text: string) => setEdited({ marker, text });
}
