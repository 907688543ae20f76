import { useNavigation } from '@react-navigation/native';

import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';
import { useHabits } from '@/data/habit-targets/useHabits';
import { isAdditionalHabitRecommendation, isHabitLoop } from '@/data/recommendations/additionalHabits';
import { getHabitLoopName } from '@/data/recommendations/habitRecommendationTexts';
import { useReplaceHabit } from '@/data/recommendations/useReplaceHabit';
import { Toast } from '@/design-system/toast/Toast';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { BaseRecommendationItem } from './BaseRecommendationItem';
import { NewHabitRecommendationDetails } from './HabitRecommendationDetails';
import type { RecommendationItemProps } from './RecommendationItemProps';

/** A habit to add, beside the member's others or in place of one. */
export function NewHabitRecommendationItem(props: RecommendationItemProps) {
  const { id, metadata, type: recommendationType } = props.recommendation;
  const { navigate } = useNavigation();
  const { data: habits } = useHabits({ includeAll: true });
  const { mutateAsync: replaceHabit, isPending } = useReplaceHabit();
  const { currentTargetValue, metricType, recommendedTargetValue: target } = metadata ?? {};
  const hasOwnRing = isHabitLoop(habits, metricType);
  const metricTypeToReplace = hasOwnRing ? null : (metadata?.metricTypeToReplace ?? null);
  const metric = metricType && isAvailableTarget(metricType) ? metricType : undefined;
  const name = getHabitLoopName(metricType);

  const accept = () => {
    if (!metric || typeof target !== 'number') return;
    posthogCapture('Recommendations - Accept Pressed', {
      recommendationId: id,
      metricType,
      metricTypeToReplace,
      currentTargetValue,
      recommendedTargetValue: target,
    });
    const isGoal = hasOwnRing || isAdditionalHabitRecommendation(habits, metric, metricTypeToReplace);
    toastIfFails(
      replaceHabit({ newMetricType: metric, newTargetValue: target, metricTypeToReplace }).then((replaced) =>
        Toast.show({
          text1: isGoal ? 'Goal updated' : 'Habit loop updated',
          text2: replaced ? `Replaced ${getHabitLoopName(replaced)} with ${name}` : name,
        }),
      ),
      `Failed to update ${isGoal ? 'goal' : 'habit loop'}`,
      'Please try again',
    );
  };
  const configure = () => {
    if (!metric) return;
    posthogCapture('Recommendations - Configure Habit Loops Pressed', {
      recommendationId: id,
      metricType,
      recommendationType,
    });
    if (typeof target !== 'number') return navigate('HabitSelection');
    navigate('NewHabitRecommendationFlow', {
      newMetricType: metric,
      recommendedValue: target,
      replacesMetricType: metricTypeToReplace ?? undefined,
    });
  };
  return (
    <BaseRecommendationItem
      {...props}
      configureAction={
        metric
          ? { title: 'Configure Habit Loops', systemIcon: 'slider.horizontal.3', onPress: configure }
          : undefined
      }
      details={<NewHabitRecommendationDetails metadata={metadata && { ...metadata, metricTypeToReplace }} />}
      eventProperties={{ metricType }}
      icon="add-task"
      label="New Habit"
      mainAction={
        metric && typeof target === 'number'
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
  );
}
