import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ModalDialogProvider } from '../ModalDialog/ModalDialogProvider';
import { Rating } from '.';

const touch = (locationX: number) =>
  fireEvent(screen.getByRole('adjustable'), 'responderGrant', { nativeEvent: { locationX } });

test('nothing is sent before a star is touched, and then the last value', () => {
  jest.useFakeTimers();
  const onRatingSubmit = jest.fn();
  render(
    <ModalDialogProvider>
      <Rating totalStars={5} selectedStars={3.5} enableRating onRatingSubmit={onRatingSubmit} />
    </ModalDialogProvider>,
  );
  fireEvent.press(screen.getByText('Rate this content'));
  act(() => jest.advanceTimersByTime(300)); // a dialog takes no press before it stands
  const submit = () => fireEvent.press(screen.getByText('RATE NOW'));
  submit();
  touch(150); // inside the fourth of the 40 points that each star takes
  touch(-5); // before the first
  submit();
  expect(onRatingSubmit).not.toHaveBeenCalled();
  touch(1);
  touch(999);
  submit();
  expect(onRatingSubmit).toHaveBeenCalledWith(5, expect.any(Function));
});
