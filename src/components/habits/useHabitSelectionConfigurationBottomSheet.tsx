import { useState } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import {
  selectRecommendedBy,
  selectRecommendedHabits,
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useMergedHabitRecommendations } from '@/data/habit-targets/habits-config-draft/useMergedHabitRecommendations';

import { HabitConfigurationBottomSheet } from './HabitConfigurationBottomSheet';

/** The editor of a target for the screens on which habits are chosen: it changes the draft and saves nothing. */
export function useHabitSelectionConfigurationBottomSheet() {
  const [metricType, setMetricType] = useState<SupportedTargetMetricType>();
  const [isVisible, setIsVisible] = useState(false);
  const configurations = useHabitsConfigDraftStore(selectSelectedHabits);
  const recommendedHabits = useHabitsConfigDraftStore(selectRecommendedHabits);
  const recommendedBy = useHabitsConfigDraftStore(selectRecommendedBy);
  const { selectHabit, deselectHabit } = useHabitsConfigDraftStore.getState();
  const recommendations = useMergedHabitRecommendations();
  const close = () => setIsVisible(false);
  return {
    openHabitConfiguration(metric: SupportedTargetMetricType) {
      setMetricType(metric);
      setIsVisible(true);
    },
    bottomSheet: (
      <HabitConfigurationBottomSheet
        closeButtonId="habitConfigBottomSheet.close"
        isVisible={isVisible}
        metricType={metricType}
        onClose={close}
        onDismiss={() => setMetricType(undefined)}
        operations={{
          allowSecondaryHabits: false,
          configurations,
          currentValue: metricType && configurations[metricType],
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
      />
    ),
  };
}
