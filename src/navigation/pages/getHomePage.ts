import type { AppState } from '#/core/state/appState';
import { getHomePageDataProps } from './homePage';

/** The page that the signed-in learner starts from, if there is one. */
export function getHomePage({ appConfigReducer, sessionReducer }: AppState) {
  const { bootstrap, featureToggles: toggles } = appConfigReducer;
  const { user } = sessionReducer;
  return (
    user &&
    getHomePageDataProps(user.menuItemsMobile, bootstrap?.brandingElements.homePage ?? '', { toggles })
  );
}
