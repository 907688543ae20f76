/*
 * Keeps which habit is being edited and whether its sheet is open, and returns the function that
 * opens the sheet together with the element the screen must render. The values shown come from the
 * draft store, the merged recommendations and the loaded habits. Saving and removing both write to
 * the draft store and then hide the sheet.
 */
import { useState } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { hasRing } from '@/data/habit-targets/habitMetrics';
import {
  selectRecommendedBy,
  selectRecommendedHabits,
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useMergedHabitRecommendations } from '@/data/habit-targets/habits-config-draft/useMergedHabitRecommendations';
import { useHabits } from '@/data/habit-targets/useHabits';

import { HabitConfigurationBottomSheet } from './HabitConfigurationBottomSheet';

interface DraftOptions {
  closeButtonId?: string;
  /** Whether a habit can be taken out of the draft, too. */
  allowRemove?: boolean;
  allowSecondaryHabits?: boolean;
}

/** The editor of a target for the screens on which habits are chosen: it changes the draft and saves nothing. */
export function useHabitSelectionConfigurationBottomSheet({
  closeButtonId = 'habitConfigBottomSheet.close',
  allowRemove = true,
  allowSecondaryHabits = false,
}: DraftOptions = {}) {
  // Kept apart from isVisible: closing only hides the sheet, and the metric stays set until
  // onDismiss clears it, so the sheet does not lose its habit at the moment it is told to close.
  const [metricType, setMetricType] = useState<SupportedTargetMetricType>();
  const [isVisible, setIsVisible] = useState(false);
  const configurations = useHabitsConfigDraftStore(selectSelectedHabits);
  const recommendedHabits = useHabitsConfigDraftStore(selectRecommendedHabits);
  const recommendedBy = useHabitsConfigDraftStore(selectRecommendedBy);
  // Read without a subscription, as only the two actions are needed; the draft values above come
  // through selectors and do cause a render when they change.
  const { selectHabit, deselectHabit } = useHabitsConfigDraftStore.getState();
  const recommendations = useMergedHabitRecommendations();
  // The sheet waits for this query, and targetWithoutRing is taken from it, but only if the edited
  // habit has a priority for which hasRing is false.
  const habits = useHabits({ includeAll: true });
  const close = () => setIsVisible(false);
  return {
    openHabitConfiguration(metric: SupportedTargetMetricType) {
      setMetricType(metric);
      setIsVisible(true);
    },
    bottomSheet: (
      <HabitConfigurationBottomSheet
        allowRemove={allowRemove}
        closeButtonId={closeButtonId}
        isVisible={isVisible}
        metricType={metricType}
        onClose={close}
        onDismiss={() => setMetricType(undefined)}
        operations={{
          allowSecondaryHabits,
          configurations,
          currentValue: metricType && configurations[metricType],
          targetWithoutRing: habits.data?.find(
            (habit) => habit.metricType === metricType && !hasRing(habit.priority),
          )?.targetValue,
          recommendation: metricType && recommendations[metricType],
          recommendedBy: metricType && metricType in recommendedHabits ? recommendedBy : undefined,
          onSave(metric, target) {
            selectHabit(metric, target);
            close();
          },
          onRemove(metric) {
            deselectHabit(metric);
            close();
          },
        }}
        waitFor={habits}
      />
    ),
  };
}
