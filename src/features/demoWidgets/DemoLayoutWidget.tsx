import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '#/ui/Button';

const nothing = () => {};
const buttons = {
  Grid_Layout_Demo: 'Grid Layout Demo Page',
  Streams_Layout_Demo: 'Widget stream demo',
  Page_Template_demo: 'Page Template demo',
};

/** Buttons that lead nowhere, to see how a page lays them out. */
export const DemoLayoutWidget = memo(() => (
  <View style={styles.column}>
    {Object.entries(buttons).map(([name, label]) => (
      <Button.Raised key={name} label={label} upperCase accessibilityLabel={name} onPress={nothing} />
    ))}
  </View>
));

const styles = StyleSheet.create({ column: { alignItems: 'center', justifyContent: 'center' } });
