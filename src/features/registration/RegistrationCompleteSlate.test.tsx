import { screen } from '@testing-library/react-native';

import { showScreen } from '#test/showScreen';
import { registration } from '.';
import { RegistrationCompleteSlate } from './RegistrationCompleteSlate';

const LINK = /click the confirmation link .* zoe@x.org$/;
const APPROVAL = /as soon as the administrator approves it/;

test.each([
  ['self', false, true, LINK],
  ['self', false, false, undefined],
  ['self', true, true, undefined],
  ['moderated', false, true, LINK],
  ['moderate', true, true, APPROVAL],
  ['moderated', false, false, APPROVAL],
  ['admin', false, true, undefined],
])('after a registration of the type %s (quick: %s, to confirm: %s)', (type, isQuick, isToConfirm, text) => {
  const slate = (
    <RegistrationCompleteSlate
      backAction={() => {}}
      registrationType={type}
      isQuickRegistration={isQuick}
      isConfirmationNeeded={isToConfirm}
      userEmail="zoe@x.org"
    />
  );
  showScreen(slate, registration, {});
  expect([LINK, APPROVAL].filter(one => screen.queryByText(one))).toEqual(text ? [text] : []);
});
