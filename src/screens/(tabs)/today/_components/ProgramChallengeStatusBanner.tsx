/*
 * Chooses the one strip that stands for the selected day: a challenge, a GLP-1 dose, the active
 * program, or a loading or failure line. Past days and the current one take separate paths, since
 * a past day asks for its own adherence while today works from the enrollments. Both turn their
 * data into strip texts, check whether that strip was dismissed and draw it with the same
 * component. Dismissals go through one shared hook.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { ChallengeBadge } from '@/components/challenges/ChallengeBadge';
import { useNavigateToHabits } from '@/components/programs/useNavigateToHabits';
import { trackChallengeEvent } from '@/data/challenges/trackChallengeEvent';
import { useChallengeExperienceEnabled } from '@/data/challenges/useChallengeExperienceEnabled';
import {
  useGetChallengeAdherenceQuery,
  useGetUserChallengeEnrollmentsQuery,
} from '@/data/challenges/useChallenges';
import { useIsInGLP1Program } from '@/data/glp1/useIsInGLP1Program';
import { useTodaysDose } from '@/data/glp1/useTodaysDose';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { getProgramIcon } from '@/data/programs/programTypes';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { type ChallengeStripTexts, getStripOfDay, getTodaysStrip } from '../_data/challengeStrips';
import { glp1ProgramBannerDismissKey, useDismissedStrips } from '../_data/useDismissedStrips';
import { GLP1ProgramStatusBanner } from './GLP1ProgramStatusBanner';
import { StatusLines } from './StatusLines';
import { StatusStrip } from './StatusStrip';

const STRIP_ID = 'programChallengeStatusBanner';

/** One line on how the selected "yyyy-MM-dd" day stands in the member's challenge or program. */
export function ProgramChallengeStatusBanner({ selectedDay }: { selectedDay: string }) {
  // Dates written as "yyyy-MM-dd" sort as text in calendar order, so `<` is enough. A day after
  // today takes the second branch and shows the strip of today.
  const today = useTodaysDateStr();
  return selectedDay < today ? (
    <PastDateChallengeBanner day={selectedDay} />
  ) : (
    <TodayChallengeBanner today={today} />
  );
}

function TodayChallengeBanner({ today }: { today: string }) {
  const isEnabled = useChallengeExperienceEnabled();
  const isInGLP1Program = useIsInGLP1Program();
  const enrollments = useGetUserChallengeEnrollmentsQuery();
  const program = useActiveProgram();
  const { isDismissed } = useDismissedStrips();
  const strip = isEnabled && enrollments.data ? getTodaysStrip(enrollments.data, today) : null;
  // Holds an element or a falsy value, so the lines below can use it both as a condition and as
  // content. A dismissed strip counts as no challenge and makes room for the program.
  const challenge = strip && !isDismissed(strip.dismissal?.key) && <ChallengeStrip {...strip} day={today} />;
  // Comes before the loading and failure checks, so a member of this program sees neither the line
  // about failed challenges nor a wait for enrollments.
  if (isInGLP1Program) return <GLP1Banner today={today}>{challenge}</GLP1Banner>;
  if (challenge) return challenge;
  // A challenge that can be shown has already returned above, so it waits for neither the program
  // nor a retry. Failure is checked before loading: otherwise a program that is still loading
  // would hide the chance to try again.
  if (isEnabled && enrollments.isLoadingError) return <FailedStrip refetch={enrollments.refetch} />;
  if (program.isLoading || (isEnabled && enrollments.isLoading)) return <LoadingStrip />;
  return program.data && <ProgramStrip />;
}

/** A dose that is due comes before a challenge; any other news of the program only stands where there is none. */
function GLP1Banner({ today, children }: { today: string; children: ReactNode }) {
  const dose = useTodaysDose(today);
  const { dismiss, isDismissed } = useDismissedStrips();
  // Made with today's date, so the dismissal is looked up and stored for this day.
  const key = glp1ProgramBannerDismissKey(today);
  if (dose.isLoading) return <LoadingStrip />;
  if (!dose.isKnown) return children;
  const isDue = dose.isDoseDay && !dose.isLogged;
  // A due dose passes this line even with a challenge present or the key dismissed. On a dose day
  // that is already logged, a challenge is shown if there is one; without it the program's banner
  // stands until it is dismissed.
  if (!isDue && (children || isDismissed(key))) return children;
  return <GLP1ProgramStatusBanner dose={dose} onDismiss={() => dismiss(key)} />;
}

function PastDateChallengeBanner({ day }: { day: string }) {
  const isEnabled = useChallengeExperienceEnabled();
  // The second argument passes the feature switch on to the query, because a hook cannot be
  // skipped by the early return below.
  const { data, isLoading, isLoadingError, refetch } = useGetChallengeAdherenceQuery(day, isEnabled);
  const { activeChallenge, completedChallenge } = useGetUserChallengeEnrollmentsQuery().data ?? {};
  const { isDismissed } = useDismissedStrips();
  if (!isEnabled) return <ProgramStrip />;
  // Until the day's own answer comes, the challenge that the member is known to have been in tells as much.
  const known = [activeChallenge, completedChallenge].find(
    (challenge) => challenge && challenge.startDate <= day && day <= challenge.endDate,
  );
  // The day's own answer wins. While it loads or after it failed, an enrolled challenge whose
  // dates include the day stands in, with both its first and last day counting. An answer that
  // came back empty gives null, even if such a challenge is known.
  const challenge = data ?? (isLoading || isLoadingError ? known : null);
  // The retry line appears only when no known challenge could fill in.
  if (isLoadingError && !challenge) return <FailedStrip refetch={refetch} />;
  // Also reached while the day still loads and no known challenge covers it, so a past day shows
  // no skeleton.
  if (!challenge) return null;
  const strip = getStripOfDay(challenge, day, true);
  // A strip put away for this day gives its place to the program's strip.
  return isDismissed(strip.dismissal?.key) ? (
    <ProgramStrip />
  ) : (
    <ChallengeStrip {...strip} day={day} isPastDate />
  );
}

interface ChallengeStripProps extends ChallengeStripTexts {
  /** "yyyy-MM-dd" */
  day: string;
  /**
   * Decides whether the details open on this day, whether the dismiss button gets its own id, and
   * what the tracked events report.
   */
  isPastDate?: boolean;
}

function ChallengeStrip({ day, isPastDate = false, ...strip }: ChallengeStripProps) {
  const { challenge, detail, dismissal, isAchieved, standing, status, text } = strip;
  const { navigate } = useNavigation();
  const { challengeId, challengeName } = challenge;
  const facts = { challengeId, challengeName, status, isPastDate };
  const { isGated, showGateAlert } = useOnboardingNotCompletedGate();
  const { dismiss } = useDismissedStrips();
  const open = () => {
    // Checked first, so a gated press shows the alert and is neither tracked as a press nor leads
    // anywhere.
    if (isGated) return showGateAlert();
    trackChallengeEvent('Banner Pressed', { ...facts, selectedDate: day });
    // Left undefined for today, so the details screen is given a start date only for a past day.
    const initialDate = isPastDate ? day : undefined;
    navigate('ChallengeDetails', { challengeId, status, fromBanner: true, initialDate });
  };
  // The key marks the strip as dismissed, while the reason goes only into the event. The strip
  // gets this handler only when its texts carry a `dismissal`.
  const close = ({ key, reason }: NonNullable<typeof dismissal>) => {
    trackChallengeEvent('Banner Dismissed', { ...facts, dismissReason: reason, dateKey: day });
    dismiss(key);
  };
  return (
    <StatusStrip
      dismissId={isPastDate ? `${STRIP_ID}.dismissPastDateDayMet` : undefined}
      dismissLabel="Dismiss challenge banner"
      onDismiss={dismissal && (() => close(dismissal))}
      onPress={open}
      stripId={STRIP_ID}>
      <ChallengeBadge achieved={isAchieved} size={28} />
      <StatusLines detail={detail} status={standing} text={text} />
    </StatusStrip>
  );
}

/** Names the program, and leads to it. */
function ProgramStrip() {
  // Reads the active program itself, so callers need not pass it. Without a title the strip says
  // "Program".
  const { definition, programType } = useActiveProgram().data ?? {};
  const navigateToHabits = useNavigateToHabits();
  return (
    <StatusStrip onPress={() => navigateToHabits('ProgramDetails')} stripId={STRIP_ID}>
      <TideraCommunityIcon color="tertiary" name={getProgramIcon(programType)} size={14} />
      <Eyebrow color="secondary">{definition?.title ?? 'Program'}</Eyebrow>
    </StatusStrip>
  );
}

/**
 * Takes whichever query failed: the enrollments for today, the adherence for a past day. The strip
 * as a whole is the retry button.
 */
const FailedStrip = ({ refetch }: { refetch: () => unknown }) => (
  <StatusStrip onPress={() => void refetch()} stripId={`${STRIP_ID}.tryAgain`}>
    <StatusLines status="Try again" text="Your challenges could not be loaded" />
  </StatusStrip>
);

/**
 * Uses the same strip as the real content but gets no press handler, as there is nothing to open
 * yet.
 */
const LoadingStrip = () => (
  <StatusStrip>
    <Skeleton height={12} radius={4} width={150} />
  </StatusStrip>
);
