import type { Challenge, ChallengeStatus } from '@/data/challenges/Challenge';
import { calculateTotalDays, getChallengeProgress } from '@/data/challenges/challengeProgress';
import { formatChallengeStart } from '@/data/challenges/challengeTexts';

import { completedChallengeDismissKey, dayRequirementsMetDismissKey } from './useDismissedStrips';

type ShownChallenge = Omit<Challenge, 'promoCode'>;

/** What the strip over Today says of a challenge. */
export interface ChallengeStripTexts {
  challenge: ShownChallenge;
  status: ChallengeStatus;
  text: string;
  /** Beside the text. */
  standing?: string;
  detail?: string;
  isAchieved: boolean;
  /** Under which name the member's closing of it is remembered, and why it can be closed. Without one it stays. */
  dismissal?: { key: string; reason: string };
}

/** What one day of a running challenge has come to. A day that is done can be closed. */
export function getStripOfDay(
  challenge: ShownChallenge,
  date: string,
  isPastDate: boolean,
): ChallengeStripTexts {
  const { challengeId, dailyAdherenceByDay, endDate, startDate } = challenge;
  const { achieved, requirements } =
    dailyAdherenceByDay?.find(({ dateKey }) => dateKey === date)?.adherence ?? {};
  const count = requirements?.length ?? 0;
  const met = requirements?.filter((requirement) => requirement.achieved).length ?? 0;
  const isAchieved = achieved === true;
  return {
    challenge,
    status: 'active',
    text: `Day ${calculateTotalDays(startDate, date)} of ${calculateTotalDays(startDate, endDate)}`,
    standing: isAchieved ? 'Complete ✓' : undefined,
    detail: count ? `${met} of ${count} requirements met${met === count ? ' 🎉' : ''}` : undefined,
    isAchieved,
    dismissal: isAchieved
      ? {
          key: dayRequirementsMetDismissKey(challengeId, date),
          reason: isPastDate ? 'past_date_day_requirements_met' : 'day_requirements_met',
        }
      : undefined,
  };
}

interface Enrollments {
  activeChallenge?: Challenge | null;
  upcomingChallenge?: Challenge | null;
  completedChallenge?: Challenge | null;
}

/** A running challenge comes before one ahead, and that before the last one. */
export function getTodaysStrip(enrollments: Enrollments, today: string): ChallengeStripTexts | null {
  const { activeChallenge, completedChallenge, upcomingChallenge } = enrollments;
  if (activeChallenge) return getStripOfDay(activeChallenge, today, false);
  if (upcomingChallenge)
    return {
      challenge: upcomingChallenge,
      status: 'upcoming',
      text: `Challenge starts ${formatChallengeStart(upcomingChallenge.startDate, today)}`,
      detail: "You're enrolled · Tap for details",
      isAchieved: false,
    };
  if (!completedChallenge) return null;
  return {
    challenge: completedChallenge,
    status: 'completed',
    text: 'Challenge completed',
    detail: 'View your results',
    isAchieved: getChallengeProgress(completedChallenge, today).isGoalMet,
    dismissal: {
      key: completedChallengeDismissKey(completedChallenge.challengeId),
      reason: 'challenge_completed',
    },
  };
}
