/*
 * Lists a day's meals under the day's nutrient totals, with a filter for meals still unreviewed.
 * Meals and totals arrive as props and can succeed or fail apart: `DayHeader` deals with the
 * totals, and the content below it with the meals. The filter is kept as a wish, and whether it
 * applies is worked out on each render from the unreviewed meals that are left.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { HealthLogMachineState } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { useFoodLogsOfDay } from '@/data/logs/hooks/useFoodLogsOfDay';
import { Loaded } from '@/design-system/layout/Loaded';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { TideraSectionList } from '@/design-system/lists/TideraSectionList';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { plural } from '@/lib/plural';

import { FoodLogWithItemsCard } from './FoodLogWithItemsCard';
import { SkeletonCard } from './SkeletonCard';
import { UnreviewedLogsFilterButton } from './UnreviewedLogsFilterButton';

/**
 * Everything that `useFoodLogsOfDay` returns plus the date, so a caller can spread the hook's
 * result into the component.
 */
export interface DailyFoodLogsProps extends ReturnType<typeof useFoodLogsOfDay> {
  /** "yyyy-MM-dd" */
  date: string;
}

const isUnreviewed = ({ entry }: FoodLogWithFoodItems) =>
  entry.machineState === HealthLogMachineState.Unreviewed;

/**
 * Leave out `unreviewed` when no filter applies. A total of 0 reads "No" instead of a number, and
 * 2 unreviewed out of 5 reads "2 of 5"; the noun follows the total, not the filtered count.
 */
function getSectionTitle(all: number, unreviewed?: number): string {
  const meals = plural(all, 'Meal');
  return unreviewed === undefined ? `${all || 'No'} ${meals}` : `${unreviewed} of ${all} ${meals}`;
}

/**
 * While the totals load, the same summary is drawn without values and in the same style, so the
 * header keeps its layout when they arrive.
 */
function DayHeader({ date, macros }: Pick<DailyFoodLogsProps, 'date' | 'macros'>) {
  const styles = createStyles(useTheme());
  return (
    <>
      <Title3 accessibilityRole="header" adjustsFontSizeToFit numberOfLines={1} style={styles.date}>
        {formatDate(parseDate(date), 'EEEE, MMMM d')}
      </Title3>
      <Loaded
        buttonId="DailyFoodLogs.TryAgainButton"
        failure="Your meals could not be loaded"
        isSmall
        of={macros}
        wait={<MacrosSummary style={styles.totals} type="tiled" />}>
        {(total) => <MacrosSummary macros={total} style={styles.totals} type="tiled" />}
      </Loaded>
    </>
  );
}

/** A browser would turn the page at a stroke to the side, which belongs to the day. */
const UPRIGHT_LIST = { flex: 1, touchAction: 'pan-y' };

/**
 * Also used between the skeleton cards and as the list's footer, so the gaps are the same before
 * and after loading.
 */
const ItemSeparator = () => <View style={{ height: 12 }} />;

/** A day's nutrients and the meals that they come from. */
export function DailyFoodLogsContent({
  foodLogsWithFoodItems: all,
  isLoading,
  macros,
  date,
}: DailyFoodLogsProps) {
  const styles = createStyles(useTheme());
  // What the member asked for, not what is shown. It is not cleared during loading, when the list
  // may be empty only because the meals have not come yet.
  const [wantsUnreviewed, setWantsUnreviewed] = useState(false);
  const unreviewed = all.filter(isUnreviewed);
  // When the last unreviewed meal is approved this turns false in the same render, so the full
  // list shows and not an empty one.
  const isFiltered = wantsUnreviewed && unreviewed.length > 0;
  // The last one was approved: a later one must not bring the filter back.
  if (wantsUnreviewed && !isFiltered && !isLoading) setWantsUnreviewed(false);

  // Repeats the layout of the list, header included, with placeholders that take no touches.
  if (isLoading)
    return (
      <TideraScrollView pointerEvents="none">
        <DayHeader date={date} macros={macros} />
        <View style={styles.sectionHeader}>
          <Skeleton height={18} radius={4} width={80} />
        </View>
        <SkeletonCard />
        <ItemSeparator />
        <SkeletonCard />
      </TideraScrollView>
    );

  // With neither totals nor meals, only the header and its failure with the retry are shown; the
  // list would claim that there are no meals. If meals are there, the list is shown and the
  // failure stands above it.
  if (macros.isLoadingError && !all.length) return <DayHeader date={date} macros={macros} />;
  // All meals form a single section, whose header holds the count and the filter button. That
  // section is passed even when it is empty, so the title can say that there are none.
  return (
    <TideraSectionList
      ItemSeparatorComponent={ItemSeparator}
      keyExtractor={({ logId }) => logId}
      ListFooterComponent={ItemSeparator}
      ListHeaderComponent={<DayHeader date={date} macros={macros} />}
      renderItem={({ item }) => <FoodLogWithItemsCard log={item} />}
      renderSectionHeader={() => (
        <View style={styles.sectionHeader}>
          <Headline accessibilityRole="header">
            {getSectionTitle(all.length, isFiltered ? unreviewed.length : undefined)}
          </Headline>
          {unreviewed.length > 0 && (
            <UnreviewedLogsFilterButton
              isFiltered={isFiltered}
              onPress={() => setWantsUnreviewed(!isFiltered)}
            />
          )}
        </View>
      )}
      sections={[{ data: isFiltered ? unreviewed : all }]}
      stickySectionHeadersEnabled={false}
      style={UPRIGHT_LIST}
    />
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  date: { marginBottom: spacing.sm, marginHorizontal: spacing.sm, marginTop: spacing.s, textAlign: 'center' },
  totals: { minHeight: 100, marginHorizontal: spacing.sm },
  sectionHeader: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingLeft: spacing.ml,
    paddingRight: spacing.sm,
  },
}));
