/*
 * Offers the catalogue's keyword search together with buttons for picking zones, opening the
 * filters and flipping the score order. Keyword and order go straight into the shared store, so
 * the results follow without an apply step. The number on the filter button comes from comparing
 * the store with the default parameters. Picking mode belongs to the parent and is only shown and
 * toggled here.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { DEFAULT_SEARCH_PARAMS } from '@/data/activity-catalogue/activityCatalogueSearchParams';
import { useActivityCatalogueStore } from '@/data/activity-catalogue/useActivityCatalogueStore';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';

/**
 * The parameters that count as filters in use. The sort order is left out because it hides no
 * results and has a button of its own. `as const` keeps the exact key names, which lets them index
 * the search parameters.
 */
const FILTERS = ['keyword', 'focusOn', 'scoreGreaterThan', 'scoreLessThan', 'includeNullScores'] as const;

interface SearchBarProps {
  isPicking: boolean;
  onTogglePicking: () => void;
}

/** Searches the catalogue and leads to its filters. */
export function SearchBar({ isPicking, onTogglePicking }: SearchBarProps) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { searchParams, setSearchParams } = useActivityCatalogueStore();
  const { keyword, sortOrder } = searchParams;
  // Falling back to 0 makes undefined, null, false and an empty string equal, so a cleared keyword
  // does not count as a filter. Each end of the score range counts for itself: moving both ends
  // away from their defaults and changing `focusOn` shows 3.
  const changes = FILTERS.filter((key) => (searchParams[key] || 0) !== (DEFAULT_SEARCH_PARAMS[key] || 0));
  // Decides label, icon and the next order of the sort button. That button is hidden under
  // `TIME_DESC` and switches only between the two score orders, so the way back to sorting by date
  // is the filters screen.
  const isWorstFirst = sortOrder === 'SCORE_ASC';
  return (
    <View style={styles.bar}>
      <SearchInput
        accessibilityLabel="Search"
        clearable
        onChangeText={(text) => setSearchParams({ keyword: text })}
        onClear={() => setSearchParams({ keyword: '' })}
        placeholder="Search"
        style={styles.field}
        value={keyword ?? ''}
      />
      <OpacityButton
        accessibilityLabel="Compare zones"
        accessibilityState={{ selected: isPicking }}
        buttonId="searchBar.toggleZoneCompareButton"
        onPress={onTogglePicking}>
        <TideraCommunityIcon color={isPicking ? 'interactiveTint' : 'secondary'} name="compare-horizontal" />
      </OpacityButton>
      <OpacityButton
        accessibilityLabel={`Filters, ${changes.length} in use`}
        buttonId="searchBar.filterButton"
        onPress={() => navigation.navigate('ActivityCatalogueFilters')}>
        <TideraIcon color="secondary" name="filter-alt" />
        {changes.length > 0 && (
          <Caption2Strong allowFontScaling={false} color="secondary" style={styles.count}>
            {changes.length}
          </Caption2Strong>
        )}
      </OpacityButton>
      {sortOrder !== 'TIME_DESC' && (
        <OpacityButton
          accessibilityLabel={isWorstFirst ? 'Worst scores first' : 'Best scores first'}
          buttonId="searchBar.sortButton"
          onPress={() => setSearchParams({ sortOrder: isWorstFirst ? 'SCORE_DESC' : 'SCORE_ASC' })}>
          <TideraCommunityIcon color="secondary" name={isWorstFirst ? 'sort-ascending' : 'sort-descending'} />
        </OpacityButton>
      )}
    </View>
  );
}

/**
 * The negative offsets of `count` move the number over the top right corner of the button, and its
 * absolute position keeps the icon from shifting when it appears.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.background.primary,
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.m,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: spacing.s,
  },
  field: { flex: 1 },
  count: { position: 'absolute', right: -7, top: -7 },
}));
