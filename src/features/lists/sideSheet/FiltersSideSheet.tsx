import { StyleSheet, View } from 'react-native';

import { t } from '#/i18n';
import { TextInput } from '#/ui/TextInput/TextInput';
import { hasChoice } from '../filterChoices';
import { FilterOptions } from './FilterOptions';
import type { FiltersSideSheetProps } from './openSideSheet';
import { SideSheetFrame } from './SideSheetFrame';
import { SortField } from './SortField';
import { useFilterSheet } from './useFilterSheet';

type Props = FiltersSideSheetProps & { title: string };

/** Searches, sorts and filters the list beside it. */
export function FiltersSideSheet({ title, ...props }: Props) {
  const { showSearchBar, showFilters = false, hideClearFilterButton = false } = props;
  const { sortOptionEnabled = false, sortingOptions = [] } = props;
  const { filter, sort, ...sheet } = useFilterSheet(props);
  const clearButton = { icon: 'filters-delete', onPress: sheet.clear, disabled: !hasChoice(filter) };
  return (
    <SideSheetFrame
      title={title}
      actionsNavBar={showFilters && !hideClearFilterButton ? [clearButton] : undefined}
    >
      <View style={styles.content}>
        {showSearchBar && (
          <TextInput
            label={t('mobile.Search within results')}
            text={filter.searchText}
            returnKeyType="search"
            icon={filter.searchText ? 'close' : 'search'}
            iconAction={() => sheet.search('')}
            onChangeText={sheet.typeSearch}
            onSubmitEditing={() => sheet.search(filter.searchText)}
          />
        )}
        {sortOptionEnabled && <SortField options={sortingOptions} sort={sort} onChange={sheet.sortBy} />}
        {showFilters &&
          filter.optional.map((each, at) => (
            <FilterOptions key={`${at}`} filter={each} onPress={option => sheet.press(each, option)} />
          ))}
      </View>
    </SideSheetFrame>
  );
}

const styles = StyleSheet.create({ content: { padding: 16 } });
