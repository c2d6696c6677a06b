import { StyleSheet, View } from 'react-native';

import { silentPart } from './partLabel';

/** What tests find a control by, where a screen reader says something else. It lies over all that is drawn there. */
export const Identifier = ({ name }: { name: string }) => (
  <View {...silentPart(name)} pointerEvents="none" style={StyleSheet.absoluteFill} />
);
