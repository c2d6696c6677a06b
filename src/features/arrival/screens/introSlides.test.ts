import type { Bootstrap } from '#/core/appConfig/bootstrap';
import { introSlides } from './introSlides';

const platform = (activePlugins: string[], customSettings?: { offlineEnabled: boolean }) =>
  ({ activePlugins, settings: { customSettings } }) as Bootstrap;

test.each([
  ['everything', platform(['SharevexaApp']), ['page1', 'page2', 'page3', 'page4']],
  ['neither sharing nor offline mode', platform([], { offlineEnabled: false }), ['page2', 'page4']],
])('the introduction to a platform with %s', (_, bootstrap, pages) => {
  expect(introSlides(bootstrap).map(({ key }) => key)).toEqual(pages);
});
