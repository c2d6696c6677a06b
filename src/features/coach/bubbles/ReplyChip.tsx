import { accentColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { Touchable } from '#/ui/Touchable';

type Props = { label: string; onPress: () => void; disabled?: boolean };

/** An answer to choose instead of writing it. */
export function ReplyChip({ label, onPress, disabled }: Props) {
  const styles = useStyles();
  return (
    <Touchable
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={[styles.chip, disabled && styles.disabled]}
    >
      <Typography typography="button_capitalized" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
}

const useStyles = themedStyles(() => ({
  chip: {
    maxWidth: '100%',
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: accentColor(),
  },
  disabled: { opacity: 0.5 },
  label: { color: accentColor() },
}));
