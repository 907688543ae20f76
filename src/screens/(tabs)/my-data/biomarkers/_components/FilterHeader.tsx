/*
 * Draws the search field and, below it, one of three things: a one-line summary when the filters
 * are folded, a chevron while the keyboard is up, or the full set of filters. The header holds no
 * choices of its own: the values shown and the handlers called come from the list state passed in,
 * while the option lists arrive as separate props. A choice made here therefore reaches the list
 * through that shared state and comes back as new props.
 */
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import type { BiomarkerStatusFilter } from '@/data/labs/labRecords';
import { ALL_VISITS, type LabVisitOption } from '@/data/labs/useLabVisitOptions';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ContextMenuDropdown } from '@/design-system/inputs/ContextMenuDropdown';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { SegmentedControl } from '@/design-system/inputs/SegmentedControl';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { useIsKeyboardShown } from '@/lib/hooks/useIsKeyboardShown';

import type { BiomarkersListState } from '../_data/useBiomarkersListState';

const STATUSES: { key: BiomarkerStatusFilter; label: string }[] = [
  { key: 'all', label: 'All' },
  { key: 'in-range', label: 'In Range' },
  { key: 'out-of-range', label: 'Out of Range' },
];

export interface FilterOptions {
  /**
   * Both option lists begin with the entry that stands for everything. EmptyState skips the first
   * one by position, so that order matters.
   */
  visitOptions: readonly LabVisitOption[];
  categoryOptions: readonly { label: string; value: string }[];
  isLoadingVisits: boolean;
}

interface FilterHeaderProps extends FilterOptions {
  state: BiomarkersListState;
}

/** Says in one line what is shown, while the filters are folded away. */
function getFilterSummary({ state, visitOptions, categoryOptions }: FilterHeaderProps): string {
  // A part without a match is dropped, as happens while its options are still loading. The visit
  // and the status are left out when they do not narrow the list, but the category is named even
  // when it is the one for all. With no visit chosen and the status set to out of range, the line
  // reads "All Categories · Out of Range".
  const parts = [
    state.selectedVisitId && visitOptions.find(({ value }) => value === state.selectedVisitId)?.label,
    categoryOptions.find(({ value }) => value === state.selectedCategory)?.label,
    state.activeFilter !== 'all' && STATUSES.find(({ key }) => key === state.activeFilter)?.label,
  ];
  return parts.filter(Boolean).join(' · ');
}

export function FilterHeader(props: FilterHeaderProps) {
  const { state } = props;
  const styles = createStyles(useTheme());
  const isKeyboardShown = useIsKeyboardShown();
  // Folding takes precedence over the keyboard: a folded header keeps its summary while the member
  // types. With the filters unfolded, the keyboard replaces them by the chevron, and closing it
  // brings them back. Filters unmounts in between, which loses no choice because the choices live
  // in the list state.
  const { filtersCollapsed, handleCollapseToggle, handleKeyboardChevronTap } = state;
  return (
    <View style={styles.header}>
      <SearchInput
        accessibilityLabel="Search biomarkers"
        autoCorrect={false}
        clearable
        onChangeText={state.handleSearchChange}
        onClear={state.clearSearch}
        placeholder="Search biomarkers..."
        value={state.searchQuery}
      />
      {filtersCollapsed && (
        <OpacityButton
          accessibilityLabel="Show the filters"
          buttonId="biomarkers.expandFilters"
          onPress={() => handleCollapseToggle(false)}
          style={styles.summary}>
          <Callout color="secondary" numberOfLines={1} style={styles.summaryText}>
            {getFilterSummary(props)}
          </Callout>
          <TideraIcon color="secondary" name="expand-more" />
        </OpacityButton>
      )}
      {!filtersCollapsed && isKeyboardShown && (
        <IconOpacityButton
          accessibilityLabel="Close the keyboard"
          buttonId="biomarkers.closeKeyboard"
          name="expand-more"
          onPress={handleKeyboardChevronTap}
          style={styles.keyboardChevron}
        />
      )}
      {!filtersCollapsed && !isKeyboardShown && <Filters {...props} />}
    </View>
  );
}

/**
 * The menu needs a value for every option, while the state marks the lack of a visit filter with
 * undefined. ALL_VISITS is therefore turned into undefined on the way out and put back on the way
 * in. Storing it as it is would make hasActiveFilters true and send it on as if it were a visit's
 * id.
 */
function Filters({ state, visitOptions, categoryOptions, isLoadingVisits }: FilterHeaderProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <>
      <ContextMenuDropdown
        onValueChange={(value) => state.handleVisitChange(value === ALL_VISITS ? undefined : value)}
        options={visitOptions}
        placeholder={isLoadingVisits ? 'Loading results...' : 'All Results'}
        selectedValue={state.selectedVisitId ?? ALL_VISITS}
      />
      <ContextMenuDropdown
        onValueChange={state.handleCategoryChange}
        options={categoryOptions}
        placeholder="Loading categories..."
        selectedValue={state.selectedCategory}
      />
      <View style={styles.statuses}>
        <SegmentedControl
          onValueChange={state.handleFilterChange}
          options={STATUSES}
          selectedValue={state.activeFilter}
          style={styles.segments}
        />
        <IconOpacityButton
          accessibilityLabel="Hide the filters"
          buttonId="biomarkers.collapseFilters"
          iconProps={{ style: { color: theme.colors.text.secondary } }}
          name="expand-less"
          onPress={() => state.handleCollapseToggle(true)}
          style={styles.collapse}
        />
      </View>
    </>
  );
}

/** Over-scrolling the list never bares what lies behind the header. */
const REACH_ABOVE = 400;

/**
 * The negative top margin and the extra top padding cancel out: the header's box starts 400 points
 * higher, yet its content stands just spacing.s below the place where the header would otherwise
 * begin. Only the background gains from the extra height. Both must use REACH_ABOVE, or the search
 * field moves up or down by the difference.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  header: {
    backgroundColor: colors.background.glass,
    gap: spacing.s,
    marginBottom: spacing.s,
    marginTop: -REACH_ABOVE,
    paddingBottom: spacing.sm,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingTop: REACH_ABOVE + spacing.s,
  },
  summary: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 32 },
  summaryText: { flex: 1 },
  keyboardChevron: { alignItems: 'center', justifyContent: 'center', minHeight: 32 },
  statuses: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  segments: { flex: 1 },
  collapse: {
    alignItems: 'center',
    backgroundColor: colors.overlay,
    borderRadius: 18,
    height: 36,
    justifyContent: 'center',
    width: 36,
  },
}));
