/*
 * Offers a habit that can be accepted as recommended or set up by hand. The member's present
 * habits decide how it is told: whether another habit gives way, and whether her own better target
 * stands in for the recommended one. Accepting changes the habits first and then, where the kept
 * target differs from the recommended one, marks the recommendation completed itself. The text,
 * the buttons and the tracking share the values worked out at the top, so a change there reaches
 * all of them.
 */
import { useNavigation } from '@react-navigation/native';

import { UserRecommendationStatus } from '@/data/gql/enums';
import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';
import { useHabits } from '@/data/habit-targets/useHabits';
import { isAdditionalHabitRecommendation, isHabitLoop } from '@/data/recommendations/additionalHabits';
import { getOfferedTarget } from '@/data/recommendations/getOfferedTarget';
import { getHabitLoopName } from '@/data/recommendations/habitRecommendationTexts';
import { useReplaceHabit } from '@/data/recommendations/useReplaceHabit';
import { useUpdateRecommendationStatus } from '@/data/recommendations/useUpdateRecommendationStatus';
import { Toast } from '@/design-system/toast/Toast';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { BaseRecommendationItem } from './BaseRecommendationItem';
import { NewHabitRecommendationDetails } from './HabitRecommendationDetails';
import type { RecommendationItemProps } from './RecommendationItemProps';

/** A habit to add, beside the member's others or in place of one. */
export function NewHabitRecommendationItem(props: RecommendationItemProps) {
  const { id, metadata, status, type: recommendationType } = props.recommendation;
  const { navigate } = useNavigation();
  const { data: habits } = useHabits({ includeAll: true });
  const { mutateAsync: replaceHabit, isPending } = useReplaceHabit();
  const { mutateAsync: updateStatus, isPending: isCompleting } = useUpdateRecommendationStatus();
  const { currentTargetValue, metricType, recommendedTargetValue: target } = metadata ?? {};
  // A metric that is already one of the member's habit loops changes in place, so the suggested
  // replacement is dropped below. Otherwise an unrelated habit would be given up for one she
  // already has.
  const hasOwnRing = isHabitLoop(habits, metricType);
  const metricTypeToReplace = hasOwnRing ? null : (metadata?.metricTypeToReplace ?? null);
  // Undefined for a missing metric or one without an available target, which takes away both the
  // accept and the configure action.
  const metric = metricType && isAvailableTarget(metricType) ? metricType : undefined;
  const name = getHabitLoopName(metricType);
  // Decides which target the text shows. An open recommendation of 18 g for a member who already
  // keeps a better 15 g shows 15 g, while a closed one shows 18 g.
  const isOpen = status === UserRecommendationStatus.Active;
  // One that is over tells what was recommended then.
  const offered =
    isOpen && metric && typeof target === 'number' ? getOfferedTarget(habits, metric, target) : target;

  const accept = () => {
    // The button is absent in these cases too; the check also narrows both types for the calls
    // below.
    if (!metric || typeof target !== 'number') return;
    // Records the recommended target as it came, not the one offered in its place.
    posthogCapture('Recommendations - Accept Pressed', {
      recommendationId: id,
      metricType,
      metricTypeToReplace,
      currentTargetValue,
      recommendedTargetValue: target,
    });
    // Chosen before the change is sent, so both the success and the failure message speak of the
    // habits as they were when the member pressed.
    const isGoal = hasOwnRing || isAdditionalHabitRecommendation(habits, metric, metricTypeToReplace);
    // The outer message covers the habit change. The status update inside has its own message and
    // is not returned to the chain, so if it fails the member still reads that the habit was
    // updated, followed by the second message.
    toastIfFails(
      replaceHabit({
        newMetricType: metric,
        newTargetValue: target,
        metricTypeToReplace,
        keepsBetterTarget: true,
      }).then((replaced) => {
        // `replaced` is what the change reports as given up, which decides the wording here rather
        // than the replacement that was asked for.
        Toast.show({
          text1: isGoal ? 'Goal updated' : 'Habit loop updated',
          text2: replaced ? `Replaced ${getHabitLoopName(replaced)} with ${name}` : name,
        });
        // The backend only takes it for accepted by itself when the habit has the recommended target.
        if (offered !== target)
          toastIfFails(
            updateStatus({ id, status: UserRecommendationStatus.Completed }),
            'That could not be saved. Please try again.',
          );
      }),
      `Failed to update ${isGoal ? 'goal' : 'habit loop'}`,
      'Please try again',
    );
  };
  // Also what a press on the card does, since this kind does not set `opensOnPress`.
  const configure = () => {
    if (!metric) return;
    posthogCapture('Recommendations - Configure Habit Loops Pressed', {
      recommendationId: id,
      metricType,
      recommendationType,
    });
    // With a metric but no numeric target there is nothing to prefill, so the general habit
    // selection opens instead of the flow for this habit.
    if (typeof target !== 'number') return navigate('HabitSelection');
    // Hands over the recommended target, not the offered one. The flow takes undefined for no
    // replacement, so null is converted.
    navigate('NewHabitRecommendationFlow', {
      newMetricType: metric,
      recommendedValue: target,
      replacesMetricType: metricTypeToReplace ?? undefined,
    });
  };
  // The details get a copy of the metadata with the replacement and target worked out above, so
  // that the sentence on the card matches what accepting does. The recommendation passed on in the
  // props stays unchanged.
  return (
    <BaseRecommendationItem
      {...props}
      configureAction={
        metric
          ? { title: 'Configure Habit Loops', systemIcon: 'slider.horizontal.3', onPress: configure }
          : undefined
      }
      details={
        <NewHabitRecommendationDetails
          metadata={metadata && { ...metadata, metricTypeToReplace, recommendedTargetValue: offered ?? null }}
        />
      }
      eventProperties={{ metricType }}
      icon="add-task"
      label="New Habit"
      mainAction={
        metric && typeof target === 'number'
          ? {
              buttonId: `recommendation.accept.${id}`,
              isBusy: isPending || isCompleting,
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
