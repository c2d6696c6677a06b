import { accessibilityProperties } from '#/core/accessibilityProperties';
import { accentColor, mainTextColor, unselectedColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { chosenIf } from '#/ui/chosenIf';
import { Touchable } from '#/ui/Touchable';
import { MenuIcon } from './MenuIcon';

type Props = { title: string; icon: string; isSelected: boolean; onPress: () => void };

export function SideMenuItem({ title, icon, isSelected, onPress }: Props) {
  const styles = useStyles();
  return (
    <Touchable
      {...accessibilityProperties(title)}
      {...chosenIf(isSelected)}
      onPress={onPress}
      style={styles.row}
    >
      <MenuIcon name={icon} color={isSelected ? accentColor() : unselectedColor()} />
      <Typography typography={isSelected ? 'title_05' : 'body'} style={styles.title}>
        {title}
      </Typography>
    </Touchable>
  );
}

const useStyles = themedStyles(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  title: { flex: 1, marginLeft: 24, color: mainTextColor() },
}));
