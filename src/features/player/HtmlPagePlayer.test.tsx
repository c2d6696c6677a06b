import { render } from '@testing-library/react-native';

import { HtmlPagePlayer } from './HtmlPagePlayer';

test('a page is completed when the learner gets to see it, not when it is asked for', () => {
  const onTrackDB = jest.fn();
  const show = (htmlUrl?: string) => (
    <HtmlPagePlayer
      id="10"
      offline={false}
      connectionAvailable
      aliasDomain="https://learn.example"
      htmlUrl={htmlUrl}
      getHtml={() => {}}
      onTrackDB={onTrackDB}
      navigationBarHeight={0}
    />
  );
  const { rerender } = render(show());
  expect(onTrackDB).not.toHaveBeenCalled();
  rerender(show('<p>Wash your hands</p>'));
  rerender(show('<p>Wash your hands</p>'));
  expect(onTrackDB.mock.calls).toEqual([['completed']]);
});
