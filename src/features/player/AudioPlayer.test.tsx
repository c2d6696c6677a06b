import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { AudioPlayer } from './AudioPlayer';

test('a recording whose connection was lost goes on from there', () => {
  let hear = (_status: object) => {};
  const player = {
    play: jest.fn(),
    pause: jest.fn(),
    replace: jest.fn(),
    seekTo: jest.fn(),
    addListener(_name: string, listener: typeof hear) {
      hear = listener;
      return { remove() {} };
    },
  };
  jest.mocked(useAudioPlayer).mockReturnValue(player as never);
  const status = { isLoaded: true, duration: 60, currentTime: 30, didJustFinish: false };
  jest.mocked(useAudioPlayerStatus).mockReturnValue(status as never);
  render(<AudioPlayer uri="a.mp3" title="A talk" />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: /Play|Pause/ }));

  press();
  act(() => hear({ error: 'Source error' }));
  expect(player.pause).toHaveBeenCalledTimes(2);
  press();
  expect(player.replace).toHaveBeenCalledWith('a.mp3');
  expect(player.seekTo).toHaveBeenCalledWith(30);
  expect(player.play).toHaveBeenCalledTimes(2);
});
