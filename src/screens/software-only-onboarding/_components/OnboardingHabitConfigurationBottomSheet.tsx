/*
 * Connects the shared habit editor to the onboarding steps. The member's stored targets and the
 * recommended ones are read here, and the entries for the metric being edited are picked out for
 * the editor. Saving and removing both start a request and close the sheet without waiting for the
 * answer, so a failure is told after the sheet has been asked to close.
 */
import { HabitConfigurationBottomSheet } from '@/components/habits/HabitConfigurationBottomSheet';
import { tellNotSaved } from '@/components/habits/tellNotSaved';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { RECOMMENDED_TARGET_MAPPING } from '@/data/habit-targets/habitMetrics';
import { useConfigureHabit } from '@/data/habit-targets/useConfigureHabit';
import { useHabitConfigs } from '@/data/habit-targets/useHabitConfigs';
import { useHabitRecommendations } from '@/data/habit-targets/useHabitRecommendations';
import { useRemoveHabit } from '@/data/habit-targets/useRemoveHabit';

interface Props {
  isVisible: boolean;
  /**
   * While this is undefined, the current value and the recommendation handed to the editor are
   * undefined too.
   */
  metricType?: SupportedTargetMetricType;
  onClose: () => void;
  onDismiss: () => void;
}

/** The editor of a target. What it saves or removes is stored at once. */
export function OnboardingHabitConfigurationBottomSheet({ metricType, onClose, ...sheet }: Props) {
  // Before the query has data the empty object stands in, so a lookup gives undefined and the
  // metric reads as not configured.
  const { data: configurations = {} } = useHabitConfigs();
  const { data: recommendations = RECOMMENDED_TARGET_MAPPING } = useHabitRecommendations();
  const { mutateAsync: configureHabit } = useConfigureHabit();
  const { mutateAsync: removeHabit } = useRemoveHabit();
  return (
    <HabitConfigurationBottomSheet
      {...sheet}
      closeButtonId="onboardingHabitConfiguration.close"
      metricType={metricType}
      onClose={onClose}
      operations={{
        allowSecondaryHabits: false,
        configurations,
        currentValue: metricType && configurations[metricType],
        recommendation: metricType && recommendations[metricType],
        // The promise is not awaited. Its catch has to stay, or a failed request would end as an
        // unhandled rejection and the member would hear nothing.
        onSave(metric, target) {
          void configureHabit({ metric, target }).catch(() => tellNotSaved());
          onClose();
        },
        onRemove(metric) {
          void removeHabit({ metric }).catch(() => tellNotSaved('removing habit'));
          onClose();
        },
      }}
    />
  );
}
