import { useState } from 'react';

import { HabitConfigurationBottomSheet } from '@/components/habits/HabitConfigurationBottomSheet';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import {
  selectRecommendedBy,
  selectRecommendedHabits,
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useMergedHabitRecommendations } from '@/data/habit-targets/habits-config-draft/useMergedHabitRecommendations';

/** Changes the target of a habit in the draft. Which habits it has is settled by then. */
export function useHabitDraftEditBottomSheet() {
  const [metricType, setMetricType] = useState<SupportedTargetMetricType>();
  const [isVisible, setIsVisible] = useState(false);
  const configurations = useHabitsConfigDraftStore(selectSelectedHabits);
  const recommendedHabits = useHabitsConfigDraftStore(selectRecommendedHabits);
  const recommendedBy = useHabitsConfigDraftStore(selectRecommendedBy);
  const recommendations = useMergedHabitRecommendations();
  const close = () => setIsVisible(false);
  return {
    openHabitConfiguration(metric: SupportedTargetMetricType) {
      setMetricType(metric);
      setIsVisible(true);
    },
    bottomSheet: (
      <HabitConfigurationBottomSheet
        allowRemove={false}
        closeButtonId="programReview.habitSheet.close"
        isVisible={isVisible}
        metricType={metricType}
        onClose={close}
        onDismiss={() => setMetricType(undefined)}
        operations={{
          configurations,
          currentValue: metricType && configurations[metricType],
          recommendation: metricType && recommendations[metricType],
          recommendedBy: metricType && metricType in recommendedHabits ? recommendedBy : undefined,
          onRemove: () => {},
          onSave(metric, target) {
            useHabitsConfigDraftStore.getState().selectHabit(metric, target);
            close();
          },
        }}
      />
    ),
  };
}
