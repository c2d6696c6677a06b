import { fireEvent, screen } from '@testing-library/react-native';

import { showScreen } from '#test/showScreen';
import { password } from '.';
import { ResetPwdScreen } from './ResetPwdScreen';

const SENT = /sent you an email/i;

test.each([
  ['the link is on its way', { data: { success: true } }, SENT],
  ['the name is unknown, which nobody shall learn here', 400, SENT],
  ['the platform has failed', 500, 'Oops, an error occurred. Please try again.'],
])('%s', async (_, answer, learnerReads) => {
  showScreen(<ResetPwdScreen />, password, { '/manage/v1/user/password': answer });
  const send = screen.getByRole('button', { name: 'Send' });
  fireEvent.changeText(screen.getByLabelText('your username or e-mail '), '  ');
  expect(send).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('your username or e-mail '), 'ada');
  fireEvent.press(send);
  expect(await screen.findByText(learnerReads)).toBeOnTheScreen();
});
