import { ScrollView } from 'react-native';

import { designTokens } from '#/theme/designTokens';
import { elevation } from '#/theme/elevation';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Touchable } from '#/ui/Touchable';

type Props = { suggestions: string[]; choose: (suggestion: string) => void };

/** Platforms whose address contains what is typed. */
export function AddressSuggestions({ suggestions, choose }: Props) {
  const styles = useStyles();
  return (
    <ScrollView style={styles.suggestions} keyboardShouldPersistTaps="handled">
      {suggestions.map(suggestion => (
        <Touchable key={suggestion} role="button" onPress={() => choose(suggestion)}>
          <Typography typography="body" style={styles.suggestion}>
            {suggestion}
          </Typography>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const useStyles = themedStyles(() => ({
  suggestions: {
    flexGrow: 0,
    maxHeight: 160,
    backgroundColor: designTokens.get('color_layout_surface'),
    ...elevation.get(2),
  },
  suggestion: { padding: 12, color: designTokens.get('color_typography_primary') },
}));
