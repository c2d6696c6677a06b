import { fireEvent, render } from '@testing-library/react-native';

import { Button } from '.';

test.each([
  ['a button', {}, [[]]],
  ['one that is off', { disabled: true }, []],
  ['one that is at work', { loading: true }, []],
])('%s', (_, state, calls) => {
  const onPress = jest.fn();
  const { getByText } = render(<Button.Raised label="Save" onPress={onPress} {...state} />);
  fireEvent.press(getByText('Save'), { nativeEvent: {} });
  expect(onPress.mock.calls).toEqual(calls);
});
