import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { SurveyPlayer } from './SurveyPlayer';

type Props = ComponentProps<typeof SurveyPlayer>;

test('the platform hears nothing more of a survey that it has taken', () => {
  const trackLo = jest.fn<void, Parameters<Props['trackLo']>>();
  const item = { id: '7', status: 'in_progress' } as Props['item'];
  render(
    <SurveyPlayer
      item={item}
      surveyPages={[{ surveyQuestions: [] } as unknown as Props['surveyPages'][number]]}
      trackLo={trackLo}
      keepAnswers={() => {}}
      trackSurveyActivity={() => {}}
      navigationBarHeight={0}
    />,
  );
  fireEvent.press(screen.getByText(/begin/i));
  fireEvent.press(screen.getByText('Submit'));
  act(() => trackLo.mock.lastCall?.[3]?.onSuccess?.(undefined as never));
  screen.getByText('Survey completed');
  expect(trackLo.mock.calls.map(([, status]) => status)).toEqual(['completed']);
});
