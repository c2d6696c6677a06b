import { lazy, Suspense, useEffect, useState } from 'react';

import { FeatureToggles } from '#/core/featureToggles';
import { developerMenu } from '#/device/developerMenu';
import { fetchFeatures } from './fetchFeatures';

const Root = lazy(async () => ({ default: (await fetchFeatures()).componentCatalogue() }));

/** The build shows the catalogue instead of the app, or a developer switches between the two. */
export function useIsCatalogueShown() {
  const [isChosen, setIsChosen] = useState(false);
  useEffect(() => developerMenu.add('Component catalogue', () => setIsChosen(chosen => !chosen)), []);
  return isChosen || FeatureToggles.get('COMPONENT_CATALOGUE_ENABLED');
}

export const ComponentCatalogue = () => (
  <Suspense>
    <Root />
  </Suspense>
);
