import { Text, useWindowDimensions } from 'react-native';

import type { Feature } from '#/core/feature';
import { NavigationService } from '#/navigation/NavigationService';
import { type RouteName, routeNames } from '#/navigation/routes';
import { Screen } from '#/navigation/Screen';

function placeholderOf(name: RouteName) {
  const Placeholder = ({ isRootScreen = false }) => {
    const { width } = useWindowDimensions();
    return (
      <Screen
        title={name}
        width={width}
        searchEnabled={isRootScreen}
        navBarTheme="opaque"
        onBackPress={NavigationService.back}
        disableBackAction={isRootScreen}
      >
        <Text>{name}</Text>
      </Screen>
    );
  };
  return () => Placeholder;
}

/** A page that names itself, for every screen that no feature brings yet. */
export const placeholders: Feature = {
  screens: Object.fromEntries(routeNames.map(name => [name, placeholderOf(name)])),
};
