/*
 * Lays out the metrics that can become habits as cards under headed groups, with an optional
 * recommended group on top. It holds no state: habitStates says what each card shows, and every
 * choice goes back to the parent through the callbacks. Water and the former habits join the
 * wellness group only under conditions worked out at each render. The same metric can appear
 * twice, as step_count does under the recommended and the fitness habits, and both cards then read
 * the same state.
 */
import { View } from 'react-native';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { useWaterIntakeLoggingEnabled } from '@/data/water/useWaterIntakeLoggingEnabled';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { HabitMetricCard } from './HabitMetricCard';
import { habitsCommonStyles } from './habitsCommonStyles';
import type { HabitRingStates } from './useHabitRingStates';

type Metric = SupportedTargetMetricType;

/**
 * The order here is both the order of the cards and the order in which "Select All" passes the
 * metrics on.
 */
export const RECOMMENDED_HABITS: readonly Metric[] = ['total_protein', 'total_fiber', 'step_count'];
const FITNESS_HABITS: readonly Metric[] = ['step_count', 'exercise_duration', 'strenuous_workouts'];
const NUTRITION_HABITS: readonly Metric[] = [
  'total_calories',
  'total_protein',
  'total_fiber',
  'total_saturated_fat',
  'net_carbs',
];
const WELLNESS_HABITS: readonly Metric[] = ['sleep_duration', 'mindful_minutes'];
/** They cannot be chosen here, but dropped. */
const FORMER_HABITS: readonly Metric[] = ['spike_free_days', 'energy_balance'];

export interface HabitsSelectionSectionProps {
  /**
   * Is indexed by metric without a check, so it needs an entry for every metric listed in this
   * module, also for the inactive ones.
   */
  habitStates: HabitRingStates;
  canAddMoreHabits: boolean;
  shouldShowRecommended?: boolean;
  /** Offers to take all recommended habits at once. */
  canSelectRecommended?: boolean;
  onSelectHabit?: (metric: Metric) => void;
  onDeselectHabit?: (metric: Metric) => void;
  onConfigureHabit?: (metric: Metric) => void;
  /**
   * Is handed to every card unchanged, in the recommended group as well, unlike
   * coachRecommendedHabits, which reaches only the three lower groups.
   */
  showSelectionGlow?: boolean;
  coachRecommendedHabits?: ReadonlySet<Metric>;
}

/** All metrics that can become habits, in groups. */
export function HabitsSelectionSection({
  habitStates,
  canAddMoreHabits,
  shouldShowRecommended = false,
  canSelectRecommended = false,
  onSelectHabit,
  onDeselectHabit,
  onConfigureHabit,
  showSelectionGlow,
  coachRecommendedHabits,
}: HabitsSelectionSectionProps) {
  const styles = habitsCommonStyles(useTheme());
  // The hook stands left of the || so that it runs at every render; behind it, it would be skipped
  // whenever water is active, and React needs the same hooks each time. A member who already has
  // water as a habit keeps its card even with logging turned off, and can so still drop it.
  const offersWater = useWaterIntakeLoggingEnabled() || habitStates.water_intake.isActive;
  const wellness: readonly Metric[] = [
    ...WELLNESS_HABITS,
    ...(offersWater ? (['water_intake'] as const) : []),
    ...FORMER_HABITS.filter((metric) => habitStates[metric].isActive),
  ];

  // Reports one event, then calls onConfigureHabit, not onSelectHabit, once for each recommended
  // metric, whether or not it is active already. The parent thus gets three calls in a row and
  // must not let a later one overwrite an earlier one.
  const selectRecommended = () => {
    posthogCapture('Targets - Select All Recommended');
    for (const metric of RECOMMENDED_HABITS) onConfigureHabit?.(metric);
  };
  // Without the second argument no card is marked as the coach's choice; the recommended group
  // leaves it out, since its heading already says as much.
  const cards = (metrics: readonly Metric[], coached?: ReadonlySet<Metric>) =>
    metrics.map((metric) => (
      <HabitMetricCard
        canAddMoreHabits={canAddMoreHabits}
        isCoachRecommended={coached?.has(metric)}
        key={metric}
        metricState={habitStates[metric]}
        metricType={metric}
        onDeselect={onDeselectHabit}
        onPress={onSelectHabit}
        showSelectionGlow={showSelectionGlow}
      />
    ));
  const group = (title: string, metrics: readonly Metric[]) => (
    <>
      <View style={styles.sectionHeaderContainer}>
        <Subhead accessibilityRole="header" style={styles.sectionHeader}>
          {title}
        </Subhead>
      </View>
      {cards(metrics, coachRecommendedHabits)}
    </>
  );
  return (
    <View>
      {shouldShowRecommended && (
        <>
          <View style={styles.sectionHeaderContainer}>
            <Subhead accessibilityRole="header" style={styles.sectionHeader}>
              Recommended
            </Subhead>
            {canSelectRecommended && (
              <InlineTextButton
                buttonId="targetSelection.selectRecommended"
                label="Select All"
                onPress={selectRecommended}
              />
            )}
          </View>
          {cards(RECOMMENDED_HABITS)}
        </>
      )}
      {group('Fitness Habits', FITNESS_HABITS)}
      {group('Nutrition Habits', NUTRITION_HABITS)}
      {group('Wellness Habits', wellness)}
    </View>
  );
}
