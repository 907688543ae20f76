/*
 * Turns a coach recommendation into an offer: a sentence saying what would change, a function that
 * does it, and a busy flag. The sentence is worked out from the habits known at render, while
 * accepting sends the recommended value and leaves the final target to the replace mutation. The
 * boolean from accept tells the caller whether the recommendation may be closed.
 */
import { RecommendationType } from '@/data/gql/enums';
import { formatTarget } from '@/data/habit-targets/formatTarget';
import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';
import { useHabits } from '@/data/habit-targets/useHabits';
import { isHabitLoop } from '@/data/recommendations/additionalHabits';
import { getOfferedTarget } from '@/data/recommendations/getOfferedTarget';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { getHabitLoopName } from '@/data/recommendations/habitRecommendationTexts';
import { useReplaceHabit } from '@/data/recommendations/useReplaceHabit';
import { Toast } from '@/design-system/toast/Toast';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const RETRY = 'Please try again';

/** What accepting the recommendation would change, with the way to do it; none where it names no habit. */
export function useCoachHabitOffer({ id, type, metadata }: UserRecommendation) {
  const { data: habits } = useHabits({ includeAll: true });
  const { mutateAsync: replace, isPending } = useReplaceHabit();
  const { metricType, recommendedTargetValue } = metadata ?? {};
  // Stands after the hooks, which must run on every render. A target of 0 counts as missing too.
  if (!metricType || !recommendedTargetValue || !isAvailableTarget(metricType)) return undefined;

  // A metric that already is a habit loop needs no place freed for it, so nothing is replaced.
  const metricTypeToReplace = isHabitLoop(habits, metricType) ? undefined : metadata?.metricTypeToReplace;
  const name = getHabitLoopName(metricType);
  const isNewHabit = type === RecommendationType.NewHabit;
  // A new habit shows the target after comparison with the present one: 15 g held and 18 g
  // recommended gives "15 g". Other types show the recommended value as it is.
  const target = formatTarget(
    metricType,
    isNewHabit ? getOfferedTarget(habits, metricType, recommendedTargetValue) : recommendedTargetValue,
  );
  const replacedName = metricTypeToReplace && getHabitLoopName(metricTypeToReplace);

  function describe(): string {
    if (type === RecommendationType.AdjustHabit) return `Change ${name} to ${target}`;
    return replacedName ? `Replace ${replacedName} with ${name} at ${target}` : `Set ${name} to ${target}`;
  }
  async function accept(): Promise<boolean> {
    // Repeats the check above because TypeScript does not carry that narrowing into a function
    // declaration.
    if (!metricType || !recommendedTargetValue) return false;
    posthogCapture('Recommendations - Accept Pressed (My Program)', {
      recommendationId: id,
      recommendationType: type,
      metricType,
      metricTypeToReplace,
      recommendedTargetValue,
    });
    try {
      // Sends the raw recommendation with keepsBetterTarget instead of the target shown, so a
      // press made before the habits were loaded still keeps the better target.
      const replaced = await replace({
        newMetricType: metricType,
        newTargetValue: recommendedTargetValue,
        keepsBetterTarget: isNewHabit,
        metricTypeToReplace,
      });
      // Names what the mutation reports as replaced, which can be nothing even when a replacement
      // was asked for.
      Toast.show({
        text1: replaced ? `Replaced ${getHabitLoopName(replaced)} with ${name}` : `${name} goal updated`,
      });
      return true;
    } catch {
      const text1 = metricTypeToReplace ? 'Failed to update habit loop' : 'Failed to update goal';
      Toast.show({ type: 'error', text1, text2: RETRY });
      // The error ends here as a toast; callers must check the result, as accept does not reject
      // when the replacement fails.
      return false;
    }
  }
  return { text: describe(), accept, isBusy: isPending };
}
