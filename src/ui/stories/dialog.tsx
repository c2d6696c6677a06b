import { useRef, useState } from 'react';

import { Typography } from '#/theme/Typography';
import { Button } from '../Button';
import { useModalDialogContext } from '../ModalDialog/ModalDialogContext';
import { ModalDialogProvider } from '../ModalDialog/ModalDialogProvider';
import {
  PagedContentDialog,
  type PagedContentDialogHandle,
  type PagedContentPage,
} from '../PagedContentDialog';
import { RadioButton } from '../selection/RadioButton';
import { TextInput } from '../TextInput/TextInput';
import { InMiddle } from './InMiddle';
import { PushDialogExample } from './pushDialog';
import { reportClick } from './reactions';
import { longText, naturePicture } from './samples';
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
  return <OpenButton onPress={open} />;
}

const OpenButton = ({ onPress }: { onPress: () => void }) => (
  <Button.Raised icon="power" label="OPEN" onPress={onPress} />
);

type FeatureProps = { texts: string[]; imageUri: string; horizontalButtons: boolean };

function Feature({ texts, imageUri, horizontalButtons }: FeatureProps) {
  const [isOpen, setIsOpen] = useState(false);
  const card = useRef<PagedContentDialogHandle>(null);
  if (!isOpen) return <OpenButton onPress={() => setIsOpen(true)} />;

  const close = () => card.current?.onClose(() => setIsOpen(false));
  const stay = () => {};
  const page = (name: string, buttons: PagedContentPage['buttons']): PagedContentPage => {
    const [titleText = '', descriptionText = '', badgeText] = texts.map(text => text && `${name} ${text}`);
    return { imageUri, titleText, descriptionText, badgeText, buttons };
  };
  const content = [
    page('First', [
      { type: 'raised', text: 'BUTTON 1', action: stay },
      { type: 'outlined', text: 'BUTTON 2', action: stay },
    ]),
    page('Second', [
      { type: 'flat', text: 'button 3', action: stay },
      { type: 'raised', text: 'Button 4', action: stay },
    ]),
    page('Third', [
      { type: 'outlined', text: 'BUTTON 5', action: stay },
      { type: 'raised', text: 'CLOSE BUTTON', action: close },
    ]),
  ];
  return <PagedContentDialog ref={card} content={content} horizontalButtons={horizontalButtons} />;
}

export const dialog: Kind = {
  kind: 'Dialog',
  stories: {
    Feature: {
      draw: knobs => (
        <Feature
          horizontalButtons={knobs.boolean('horizontal', true)}
          texts={[
            knobs.text('title', 'Learning goes with you'),
            knobs.text('subtitle', 'Write here something in order to describe better the feature! Whoooo'),
            knobs.text('badge', ''),
          ]}
          imageUri={knobs.text('image url', naturePicture)}
        />
      ),
    },
    Simple: {
      layout: 'none',
      draw: knobs => (
        <ModalDialogProvider>
          <InMiddle>
            <Simple
              left={knobs.text('Left button text', 'Left')}
              right={knobs.text('Right button text', 'Right')}
              titleText={knobs.text('Title text', 'Title')}
            />
          </InMiddle>
        </ModalDialogProvider>
      ),
    },
    Push: { layout: 'none', draw: () => <PushDialogExample /> },
  },
};
