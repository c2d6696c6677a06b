import { mainTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';

/** Stands above what a widget shows. */
export function WidgetTitle({ children }: { children?: string }) {
  const styles = useStyles();
  if (!children) return null;
  return (
    <Typography typography="title_03" style={styles.title}>
      {children}
    </Typography>
  );
}

const useStyles = themedStyles(() => ({
  title: { color: mainTextColor(), marginHorizontal: 16, marginBottom: 16 },
}));
