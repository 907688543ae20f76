/*
 * Presents a recommendation to change the target of a habit, which the member can accept as it is
 * or adjust first. The metric and target are read from the recommendation's metadata and decide
 * which actions BaseRecommendationItem is offered. Accepting writes the target straight away,
 * while configuring opens a bottom sheet that starts from the recommended value.
 */
import { useHabitEditTargetValueBottomSheet } from '@/components/habits/useHabitEditTargetValueBottomSheet';
import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';
import { useConfigureHabit } from '@/data/habit-targets/useConfigureHabit';
import {
  getFormattedTargetComponents,
  getHabitLoopName,
} from '@/data/recommendations/habitRecommendationTexts';
import { Toast } from '@/design-system/toast/Toast';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { BaseRecommendationItem } from './BaseRecommendationItem';
import { AdjustHabitRecommendationDetails } from './HabitRecommendationDetails';
import type { RecommendationItemProps } from './RecommendationItemProps';

/** A new target for a habit that the member has. */
export function AdjustHabitRecommendationItem(props: RecommendationItemProps) {
  const { id, metadata, type: recommendationType } = props.recommendation;
  const { bottomSheet, openHabitConfiguration } = useHabitEditTargetValueBottomSheet();
  const { mutateAsync: configureHabit, isPending } = useConfigureHabit();
  const { metricType, recommendedTargetValue: target } = metadata ?? {};
  // A metric type that is missing or not available as a target becomes undefined, which removes
  // both actions but still shows the details.
  const metric = metricType && isAvailableTarget(metricType) ? metricType : undefined;

  const accept = () => {
    // The accept button is left out under the same condition; the check here also narrows the
    // types. A target of 0 counts as none.
    if (!metric || !target) return;
    const value = getFormattedTargetComponents(metric, target)?.recommendedFormatted;
    // The success toast hangs on the promise of the write, so it appears after the target is
    // stored. A rejection skips it and goes to toastIfFails with the failure texts.
    toastIfFails(
      configureHabit({ metric, target }).then(() =>
        Toast.show({ text1: 'Target updated', text2: `${getHabitLoopName(metric)} target set to ${value}` }),
      ),
      'Failed to update target',
      'Please try again',
    );
  };
  // Needs a metric but no target, so a recommendation without a value can still be configured by
  // hand.
  const configure = () => {
    if (!metric) return;
    posthogCapture('Recommendations - Configure Target Pressed', {
      recommendationId: id,
      metricType,
      recommendationType,
    });
    // Turns a null target into undefined, so the sheet is opened without a recommended value.
    openHabitConfiguration(metric, { recommendedValue: target ?? undefined });
  };
  // The sheet is rendered next to the item and must stay in the tree, or openHabitConfiguration
  // would have nothing to show.
  return (
    <>
      <BaseRecommendationItem
        {...props}
        configureAction={
          metric
            ? { title: 'Configure Target', systemIcon: 'slider.horizontal.3', onPress: configure }
            : undefined
        }
        details={<AdjustHabitRecommendationDetails metadata={metadata} />}
        eventProperties={{ metricType }}
        icon="tune"
        label="Adjust Habit"
        mainAction={
          metric && target
            ? {
                buttonId: `recommendation.accept.${id}`,
                isBusy: isPending,
                onPress: accept,
                systemIcon: 'checkmark.circle',
                title: 'Accept',
              }
            : undefined
        }
        needsSetup
      />
      {bottomSheet}
    </>
  );
}
