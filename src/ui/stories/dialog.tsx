import { Typography } from '#/theme/Typography';
import { Button } from '../Button';
import { useModalDialogContext } from '../ModalDialog/ModalDialogContext';
import { ModalDialogProvider } from '../ModalDialog/ModalDialogProvider';
import { RadioButton } from '../selection/RadioButton';
import { TextInput } from '../TextInput/TextInput';
import { reportClick } from './reactions';
import { longText } from './samples';
import type { Kind } from './story';

type Texts = { left: string; right: string; titleText: string };

function Simple({ left, right, titleText }: Texts) {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const content = (
    <>
      <TextInput
        text="A text that nobody can change"
        accessibilityLabel="Sample input text"
        label="Write your input here :D"
      />
      <Typography typography="title_04" style={{ marginVertical: 8 }}>
        This is a title for the options
      </Typography>
      <RadioButton.Group value="true" onValueChange={reportClick}>
        <RadioButton value="value-01" label={longText} description="Description" />
        <RadioButton value="value-05" label="Label [05]" description="Always disabled" disabled />
      </RadioButton.Group>
    </>
  );
  const open = () =>
    showModalDialog({
      titleText,
      content,
      buttons: [
        { type: 'text', theme: 'primary', text: left, action: hideModalDialog },
        { type: 'text', theme: 'primary', text: right, action() {} },
      ],
      onClose: hideModalDialog,
    });
  return <Button.Raised icon="power" label="OPEN" onPress={open} />;
}

export const dialog: Kind = {
  kind: 'Dialog',
  stories: {
    Simple: {
      layout: 'none',
      draw: knobs => (
        <ModalDialogProvider>
          <Simple
            left={knobs.text('Left button text', 'Left')}
            right={knobs.text('Right button text', 'Right')}
            titleText={knobs.text('Title text', 'Title')}
          />
        </ModalDialogProvider>
      ),
    },
  },
};
