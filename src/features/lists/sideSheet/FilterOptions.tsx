import { View } from 'react-native';

import { customSettings } from '#/core/appConfig/appConfigSelectors';
import { RADIO_FILTER_TYPE } from '#/core/appConstants/lists';
import { useAppState } from '#/core/state/hooks';
import { t } from '#/i18n';
import { mainTextColor } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { groupLabel } from '#/ui/partLabel';
import { RadioButton } from '#/ui/selection/RadioButton';
import type { FilterOption, OptionalFilter } from '../WidgetFilter';
import { FilterOptionsGroup } from './FilterOptionsGroup';
import { atLeast, StarsLabel } from './StarsLabel';

type Props = { filter: OptionalFilter; onPress: (option: FilterOption) => void };

const MOST_OPTIONS = 4;

/** One of the groups of options by which a list is filtered. */
export function FilterOptions({ filter, onPress }: Props) {
  const { title, type, isJoin, items } = filter;
  const maxElements = useAppState(customSettings)?.maxFilterOption ?? MOST_OPTIONS;
  const styles = useStyles();
  return (
    <View {...groupLabel(title)} style={styles.filter}>
      <Typography typography="title_05" style={styles.title}>
        {title}
      </Typography>
      {isJoin && (
        <Typography typography="body" style={styles.hint}>
          {t('TBD.Only courses that match ALL of the values selected below will be displayed')}
        </Typography>
      )}
      {type === RADIO_FILTER_TYPE ? (
        <RadioButton.Group>
          {items.map(option => (
            <RadioButton
              key={option.value}
              selected={option.checked}
              {...labelOf(option)}
              onPressRadio={() => onPress(option)}
            />
          ))}
        </RadioButton.Group>
      ) : (
        <FilterOptionsGroup
          checkboxList={items.map(option => ({
            checked: option.checked,
            label: option.name,
            onPress: () => onPress(option),
          }))}
          maxElements={maxElements}
          forceOpen={items.some(({ checked }) => checked)}
        />
      )}
    </View>
  );
}

function labelOf({ name, customComponentLabelParams }: FilterOption) {
  if (name || !customComponentLabelParams) return { label: name };
  const { params } = customComponentLabelParams;
  return { label: atLeast(params), renderLabel: () => <StarsLabel {...params} /> };
}

const useStyles = themedStyles(() => ({
  filter: { marginTop: 24 },
  title: { marginBottom: 8, color: mainTextColor() },
  hint: { marginBottom: 8, color: mainTextColor() },
}));
