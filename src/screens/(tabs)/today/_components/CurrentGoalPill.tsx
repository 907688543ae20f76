/*
 * Draws the program pill of the Today header and decides what a tap does. The coach's
 * recommendation sets the dot, the hint and the analytics, while the onboarding gate sets the lock
 * and can keep the tap from navigating.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { getProgramIcon } from '@/data/programs/programTypes';
import { useActiveCoachRecommendation } from '@/data/programs/useActiveCoachRecommendation';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Callout } from '@/design-system/typography/Callout';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { PulsingDot } from './PulsingDot';
import { TodayHeaderPill } from './TodayHeaderPill';

/** Leads to the program that the member follows. A dot tells of something new from the coach. */
export function CurrentGoalPill() {
  const { navigate } = useNavigation();
  const { data: program } = useActiveProgram();
  const { recommendation, hasUnseenRecommendation } = useActiveCoachRecommendation();
  // Without a recommendation both fields are undefined instead of the destructuring throwing.
  const { id: recommendationId, type: recommendationType } = recommendation ?? {};
  // Reported when the dot appears or the recommendation behind it changes, not on each render;
  // hence the two plain values as dependencies rather than the object.
  useEffect(() => {
    if (hasUnseenRecommendation)
      posthogCapture('Recommendations - Notification Dot Shown', { recommendationId, recommendationType });
  }, [hasUnseenRecommendation, recommendationId, recommendationType]);

  const { isGated, showGateAlert } = useOnboardingNotCompletedGate();

  const open = () => {
    // The gate comes first, so a locked tap shows the alert and is neither counted as a tap with a
    // notification nor navigates.
    if (isGated) return showGateAlert();
    if (hasUnseenRecommendation)
      posthogCapture('Recommendations - Program Button Tapped With Notification', {
        recommendationId,
        recommendationType,
      });
    // Reached with or without a new recommendation; only the event above depends on it.
    navigate('ProgramDetails');
  };
  return (
    <TodayHeaderPill
      accessibilityHint={hasUnseenRecommendation ? 'There is a new recommendation' : undefined}
      badge={hasUnseenRecommendation && <PulsingDot />}
      isLocked={isGated}
      onPress={open}
      pillId="todayHeader.myProgram">
      <Callout allowFontScaling={false} fontWeight="600">
        My Program
      </Callout>
      <TideraCommunityIcon color="interactiveTint" name={getProgramIcon(program?.programType)} size={20} />
    </TodayHeaderPill>
  );
}
