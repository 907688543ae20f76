import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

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
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';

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

/** One line on how the selected "yyyy-MM-dd" day stands in the member's challenge. */
export function ProgramChallengeStatusBanner({ selectedDay }: { selectedDay: string }) {
  const isEnabled = useChallengeExperienceEnabled();
  const today = useTodaysDateStr();
  const isPastDate = selectedDay < today;
  const { data: pastChallenge } = useGetChallengeAdherenceQuery(selectedDay, isEnabled && isPastDate);
  const todaysStrip = useTodaysStrip(isEnabled, today);
  const pastStrip = isEnabled && pastChallenge ? stripOfDay(pastChallenge, selectedDay) : null;
  const [dismissed, setDismissed] = usePersistedOptionalPayload<string[]>('challengeBannerDismissKeys');
  const strip = isPastDate ? pastStrip : todaysStrip;
  const { dismissKey } = strip ?? {};
  if (!strip || (dismissKey && dismissed?.includes(dismissKey))) return null;
  return (
    <ChallengeStrip
      {...strip}
      day={isPastDate ? selectedDay : undefined}
      onDismiss={dismissKey ? () => setDismissed([...(dismissed ?? []), dismissKey]) : undefined}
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
  const styles = createStyles(useTheme());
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
    <View style={styles.strip}>
      <OpacityButton
        buttonId="programChallengeStatusBanner"
        containerStyle={styles.press}
        onPress={open}
        style={styles.content}>
        <ChallengeBadge achieved={isAchieved} size={24} />
        <Eyebrow color="secondary">{text}</Eyebrow>
        {detail && (
          <Caption1Strong color={isAchieved ? 'interactive' : 'tertiary'} numberOfLines={1}>
            {detail}
          </Caption1Strong>
        )}
      </OpacityButton>
      {onDismiss && (
        <CloseButton
          accessibilityLabel="Dismiss challenge banner"
          buttonId="programChallengeStatusBanner.dismiss"
          containerStyle={styles.close}
          iconProps={{ size: 16 }}
          onPress={dismiss}
        />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  strip: {
    backgroundColor: colors.background.glass,
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    justifyContent: 'center',
  },
  press: { width: '100%' },
  content: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: spacing.xxl,
  },
  close: { position: 'absolute', right: spacing.s },
}));
