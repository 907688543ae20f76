/*
 * Turns the loaded data of a day into its sections, in the member's order. While she reorders, a
 * list of draggable titles takes their place, and moves go back to the owner of the order through
 * `moveSection`. Otherwise an element is made for each section id, and `getVisibleSections`
 * decides which of them are shown and in what sequence. It is memoized, so the props should keep
 * their identity while nothing has changed.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { ReorderableList } from '@/design-system/lists/ReorderableList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import type { DayReviewHabitsData } from '../_data/useGetDayReviewHabitsData';
import type { DayReviewMetricsData } from '../_data/useGetDayReviewMetricsData';
import type { DayReviewNutritionData } from '../_data/useGetDayReviewNutritionData';
import { EnergyCarousel } from '../_energy/EnergyCarousel';
import { TrackedHabits } from '../_habits/TrackedHabits';
import { DayMetrics } from '../_metrics/DayMetrics';
import { Nutrition } from '../_nutrition/Nutrition';
import { type DayReviewSectionId, getSectionTitle, getVisibleSections } from '../_order/daySections';
import { StabilityScore } from '../_stability/StabilityScore';
import { DayReviewSection } from './DayReviewSection';
import { RiseIn } from './RiseIn';

interface DayReviewRendererProps {
  /** "yyyy-MM-dd" */
  date: string;
  metricsData: DayReviewMetricsData | null;
  /** The statistics could not be loaded. */
  onReloadMetrics?: () => unknown;
  habitsData: DayReviewHabitsData;
  nutritionData: DayReviewNutritionData;
  sectionOrder: readonly DayReviewSectionId[];
  isReorderMode: boolean;
  moveSection: (from: number, to: number) => void;
}

/** The sections of the day, or their titles while the member puts them in order. */
export const DayReviewRenderer = memo(function DayReviewRenderer({
  date,
  metricsData,
  onReloadMetrics,
  habitsData,
  nutritionData,
  sectionOrder,
  isReorderMode,
  moveSection,
}: DayReviewRendererProps) {
  const styles = createStyles(useTheme());
  // Styles are read above this return because hooks must run in the same order in both modes. The
  // rows come from the whole `sectionOrder`, unfiltered, so the positions handed to `moveSection`
  // are positions in that order.
  if (isReorderMode)
    return (
      <View style={styles.order}>
        <View style={styles.instruction}>
          <TideraIcon color="secondary" name="info" size={20} />
          <Callout color="secondary">Long press and drag to reorder sections</Callout>
        </View>
        <ReorderableList
          onMove={moveSection}
          rows={sectionOrder.map((id) => ({ id, title: getSectionTitle(id) }))}
        />
      </View>
    );

  const dayStats = metricsData?.dayStats ?? null;
  // Making an element does not mount it: a section left out below runs none of its hooks. For the
  // metrics a given `onReloadMetrics` wins over any data, and with neither the place stays empty.
  const sections: Partial<Record<DayReviewSectionId, ReactNode>> = {
    stability: <StabilityScore date={date} stabilityScore={dayStats?.dayScore ?? null} />,
    nutrition: <Nutrition data={nutritionData} date={date} />,
    energy: <EnergyCarousel date={date} />,
    habits: <TrackedHabits data={habitsData} date={date} />,
    metrics: onReloadMetrics ? (
      <DayReviewSection title="Metrics">
        <LoadFailure
          failure="The numbers of this day could not be loaded"
          isSmall
          refetch={onReloadMetrics}
        />
      </DayReviewSection>
    ) : (
      metricsData && <DayMetrics {...metricsData} />
    ),
  };
  // A missing average and one of 0 both count as no glucose data.
  const hasGlucoseData = (dayStats?.glucoseAvg ?? 0) > 0;
  // Keyed by section, so a change of day keeps the sections mounted and does not play the entrance
  // again; coming back from reordering does, since the list had replaced them.
  return getVisibleSections(sectionOrder, { hasGlucoseData }).map((id) => (
    <RiseIn key={id}>{sections[id]}</RiseIn>
  ));
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  order: { gap: spacing.m, margin: spacing.m },
  instruction: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
}));
