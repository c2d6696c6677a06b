import { render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';

import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer';

test('a form below a bar ends where the keyboard begins', async () => {
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation(tell => tell(0, 80, 390, 720));
  await render(<KeyboardAvoidingContainer testID="form" style={{ flex: 1 }} />);
  const keyboard = (event: string) =>
    act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { height: 300, screenY: 500 } }));
  const room = () => StyleSheet.flatten(screen.getByTestId('form').props.style).paddingBottom;

  await keyboard('keyboardDidShow');
  expect(room()).toBe(300);
  await keyboard('keyboardDidHide');
  expect(room()).toBeUndefined();
});
