import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { ChallengeBadge } from '@/components/challenges/ChallengeBadge';
import type { Challenge, ChallengeStatus } from '@/data/challenges/Challenge';
import { countDays, getChallengeProgress } from '@/data/challenges/challengeProgress';
import { formatChallengeStartText } from '@/data/challenges/challengeTexts';
import { trackChallengeEvent } from '@/data/challenges/trackChallengeEvent';
import { useChallengeExperienceEnabled } from '@/data/challenges/useChallengeExperienceEnabled';
import {
  useGetChallengeAdherenceQuery,
  useGetUserChallengeEnrollmentsQuery,
} from '@/data/challenges/useChallenges';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { useIsInGLP1Program } from '@/data/glp1/useIsInGLP1Program';
import { useTodaysDose } from '@/data/glp1/useTodaysDose';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';

import { GLP1ProgramStatusBanner } from './GLP1ProgramStatusBanner';
import { StatusStrip } from './StatusStrip';

type ShownChallenge = Omit<Challenge, 'promoCode'>;

interface Strip {
  challenge: ShownChallenge;
  status: ChallengeStatus;
  text: string;
  detail?: string;
  isAchieved: boolean;
  /** Under which name the member's closing of it is remembered. Without one it stays. */
  dismissKey?: string;
}

/** What one day of a running challenge has come to. A day that is done can be closed. */
function stripOfDay(challenge: ShownChallenge, date: string): Strip {
  const { challengeId, dailyAdherenceByDay, endDate, startDate } = challenge;
  const { achieved, requirements } =
    dailyAdherenceByDay?.find(({ dateKey }) => dateKey === date)?.adherence ?? {};
  const met = requirements?.filter((requirement) => requirement.achieved).length ?? 0;
  const count = requirements?.length ?? 0;
  return {
    challenge,
    status: 'active',
    text: `Day ${countDays(startDate, date)} of ${countDays(startDate, endDate)}`,
    detail: achieved ? 'Complete ✓' : count ? `${met} of ${count} requirements met` : undefined,
    isAchieved: achieved === true,
    dismissKey: achieved ? `dayMet:${challengeId}:${date}` : undefined,
  };
}

function useTodaysStrip(isEnabled: boolean, today: string): Strip | null {
  const { data } = useGetUserChallengeEnrollmentsQuery();
  const { activeChallenge, completedChallenge, upcomingChallenge } = data ?? {};
  if (!isEnabled) return null;
  if (activeChallenge) return stripOfDay(activeChallenge, today);
  if (upcomingChallenge) {
    const text = `Challenge: ${formatChallengeStartText(upcomingChallenge.startDate, today)}`;
    return {
      challenge: upcomingChallenge,
      status: 'upcoming',
      text,
      detail: "You're enrolled",
      isAchieved: false,
    };
  }
  if (!completedChallenge) return null;
  return {
    challenge: completedChallenge,
    status: 'completed',
    text: 'Challenge completed',
    detail: 'View your results',
    isAchieved: getChallengeProgress(completedChallenge, today).isGoalMet,
    dismissKey: `completed:${completedChallenge.challengeId}`,
  };
}

/** Which strips the member has closed, by their keys. */
function useDismissedStrips() {
  const [dismissed, setDismissed] = usePersistedOptionalPayload<string[]>('challengeBannerDismissKeys');
  return {
    isDismissed: (key?: string) => !!key && !!dismissed?.includes(key),
    dismiss: (key: string) => setDismissed([...new Set([...(dismissed ?? []), key])]),
  };
}

/** One line on how the selected "yyyy-MM-dd" day stands in the member's challenge or program. */
export function ProgramChallengeStatusBanner({ selectedDay }: { selectedDay: string }) {
  const isInGLP1Program = useIsInGLP1Program();
  const today = useTodaysDateStr();
  const challenge = <ChallengeBanner selectedDay={selectedDay} today={today} />;
  return isInGLP1Program && selectedDay >= today ? (
    <GLP1Banner today={today}>{challenge}</GLP1Banner>
  ) : (
    challenge
  );
}

/** A dose that is due comes before a challenge; any other news of the program only stands where there is none. */
function GLP1Banner({ today, children }: { today: string; children: ReactNode }) {
  const dose = useTodaysDose();
  const hasChallenge = !!useTodaysStrip(useChallengeExperienceEnabled(), today);
  const { dismiss, isDismissed } = useDismissedStrips();
  const key = `glp1Program:${today}`;
  const isDue = dose.isDoseDay && !dose.isLogged;
  if (!dose.isKnown) return children;
  if (!isDue && (hasChallenge || isDismissed(key))) return children;
  return <GLP1ProgramStatusBanner dose={dose} onDismiss={() => dismiss(key)} />;
}

function ChallengeBanner({ selectedDay, today }: { selectedDay: string; today: string }) {
  const isEnabled = useChallengeExperienceEnabled();
  const isPastDate = selectedDay < today;
  const { data: pastChallenge } = useGetChallengeAdherenceQuery(selectedDay, isEnabled && isPastDate);
  const todaysStrip = useTodaysStrip(isEnabled, today);
  const pastStrip = isEnabled && pastChallenge ? stripOfDay(pastChallenge, selectedDay) : null;
  const { dismiss, isDismissed } = useDismissedStrips();
  const strip = isPastDate ? pastStrip : todaysStrip;
  const { dismissKey } = strip ?? {};
  if (!strip || isDismissed(dismissKey)) return null;
  return (
    <ChallengeStrip
      {...strip}
      day={isPastDate ? selectedDay : undefined}
      onDismiss={dismissKey ? () => dismiss(dismissKey) : undefined}
    />
  );
}

interface ChallengeStripProps extends Strip {
  /** A day before today. */
  day?: string;
  onDismiss?: () => void;
}

function ChallengeStrip({
  challenge,
  status,
  text,
  detail,
  isAchieved,
  day,
  onDismiss,
}: ChallengeStripProps) {
  const { navigate } = useNavigation();
  const { challengeId, challengeName } = challenge;
  const facts = { challengeId, challengeName, status, isPastDate: !!day, selectedDate: day };
  const { isGated, showGateAlert } = useOnboardingNotCompletedGate();
  const open = () => {
    if (isGated) return showGateAlert();
    trackChallengeEvent('Banner Pressed', facts);
    navigate('ChallengeDetails', { challengeId, status, fromBanner: true, initialDate: day });
  };
  const dismiss = () => {
    trackChallengeEvent('Banner Dismissed', facts);
    onDismiss?.();
  };
  return (
    <StatusStrip
      dismissLabel="Dismiss challenge banner"
      onDismiss={onDismiss && dismiss}
      onPress={open}
      stripId="programChallengeStatusBanner">
      <ChallengeBadge achieved={isAchieved} size={24} />
      <Eyebrow color="secondary">{text}</Eyebrow>
      {detail && (
        <Caption1Strong color={isAchieved ? 'interactive' : 'tertiary'} numberOfLines={1}>
          {detail}
        </Caption1Strong>
      )}
    </StatusStrip>
  );
}
