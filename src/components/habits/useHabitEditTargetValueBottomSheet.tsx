/*
 * Keeps the state of a sheet for one target and gives the caller a function to open it and the
 * element to render. Opening stores the metric, from which useHabitTargetOperations provides the
 * query and the operations that the sheet receives. Saving goes through those operations and then
 * closes the sheet.
 */
import { useCallback, useState } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { useOpening } from '@/lib/hooks/useOpening';

import { HabitConfigurationBottomSheet } from './HabitConfigurationBottomSheet';
import { type EditOptions, useHabitTargetOperations } from './useHabitTargetOperations';

interface Recommendation {
  recommendedValue?: number;
  recommendedBy?: { name: string; title?: string };
}

/** Lets any screen change the target of one habit, or add it. Render the sheet that it gives. */
export function useHabitEditTargetValueBottomSheet(options: EditOptions = {}) {
  const [metricType, setMetricType] = useState<SupportedTargetMetricType>();
  // Each field goes before that of the operations on its own: a caller that gives only
  // recommendedValue still gets their recommendedBy. A value of 0 counts as given.
  const [given, setGiven] = useState<Recommendation>();
  const { isOpen: isVisible, open, close } = useOpening();
  const { operations, query } = useHabitTargetOperations(metricType, options);
  const { isGated, showGateAlert } = useOnboardingNotCompletedGate();
  /** Stays the same while nothing changes, so that a button of a header can hold it. */
  const openHabitConfiguration = useCallback(
    (metric: SupportedTargetMetricType, recommendation?: Recommendation) => {
      // Returns before any state is set, so a gated member sees the alert and the sheet stays as
      // it was.
      if (isGated) return showGateAlert();
      // Set even when there is none, so that the recommendation of an earlier opening does not
      // carry over to this metric.
      setGiven(recommendation);
      setMetricType(metric);
      open();
    },
    [isGated, open, showGateAlert],
  );
  return {
    openHabitConfiguration,
    bottomSheet: (
      <HabitConfigurationBottomSheet
        allowRemove={false}
        closeButtonId="habitEditTargetValueBottomSheet.close"
        isVisible={isVisible}
        metricType={metricType}
        onClose={close}
        onDismiss={() => {
          // Cleared on dismissal and not in onClose, so closing alone leaves the metric and its
          // recommendation in place for the sheet.
          setMetricType(undefined);
          setGiven(undefined);
        }}
        operations={{
          ...operations,
          recommendation: given?.recommendedValue ?? operations.recommendation,
          recommendedBy: given?.recommendedBy ?? operations.recommendedBy,
          async onSave(metric, target) {
            // A save that rejects skips the close and passes the error on to the sheet, which
            // stays open with what was entered.
            await operations.onSave(metric, target);
            close();
          },
        }}
        waitFor={query}
      />
    ),
  };
}
