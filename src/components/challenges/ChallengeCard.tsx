/*
 * Shows one challenge as a pressable card whose wording depends on its status. Progress is worked
 * out from the challenge and today's date, and then turned into a CardContent by one function for
 * active and one for completed challenges, or in place for the rest. Body text, details, streak,
 * segments and the colour of the badge all come from that content. The tags, the card id and the
 * day count beside the dates look at the status directly.
 */
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { Challenge, ChallengeStatus } from '@/data/challenges/Challenge';
import {
  type ChallengeProgress,
  getChallengeProgress,
  calculateLongestStreak,
} from '@/data/challenges/challengeProgress';
import {
  formatChallengeDateRange,
  formatChallengeStartText,
  formatLongestStreak,
  computeFinalDaysText,
  toPercent,
} from '@/data/challenges/challengeTexts';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { countOf } from '@/lib/plural';

import { ChallengeAdherenceSegments } from './ChallengeAdherenceSegments';
import { ChallengeBadge } from './ChallengeBadge';
import { ChallengeTag } from './ChallengeTag';
import { StreakText } from './StreakText';

/**
 * The const assertion keeps each role a literal, as the tag accepts only certain roles and not any
 * string.
 */
const TAGS = {
  active: { label: 'Current', role: 'interactive' },
  upcoming: { label: 'Upcoming', role: 'accent' },
  completed: { label: 'Completed', role: 'secondary' },
} as const;

/**
 * At this size the badge gets a rim of 1.28 and a trophy of 21, rounded from 20.8.
 */
const BADGE = 32;

interface CardContent {
  text: string | null;
  /**
   * Null entries are skipped when drawn. Each text is also its own React key, so the texts within
   * one list must differ.
   */
  details?: (string | null)[];
  streak?: string | null;
  hasSegments?: boolean;
  isAchieved?: boolean;
}

/** What the reward still asks for. */
function getRewardText({
  daysToGetOnTrack: days,
  isOnTrack,
  requiredRate,
}: ChallengeProgress): string | null {
  // The order of these checks matters. Without a required rate there is no reward to speak of,
  // being on track wins over any number of days, and only when that number is null does the text
  // fall back to the rate.
  if (requiredRate === null) return null;
  if (isOnTrack) return 'On track for reward ✓';
  if (days === null) return `Need ${toPercent(requiredRate)} for reward`;
  return `Hit the next ${countOf(days, 'day')} to stay on track`;
}

function getStreakText({ isTodayMet, streak }: ChallengeProgress): string | null {
  // One day is not yet called a streak. With a streak of 4 the text is "4-day streak" once today
  // is met, and until then a call to complete today.
  if (streak < 2) return null;
  return isTodayMet ? `${streak}-day streak` : `Complete today to continue your ${streak}-day streak!`;
}

/** What counts is told once a day counts. */
function describeActive(
  { dailyAdherenceByDay, daysMet }: Challenge,
  progress: ChallengeProgress,
): CardContent {
  const { countedDays, currentDay, isOnTrack, rate, totalDays } = progress;
  // Segments need both a counted day and daily values. Without them the details only invite a tap,
  // and with daysMet null there are no details at all.
  const hasSegments = countedDays > 0 && !!dailyAdherenceByDay;
  // This is put together before daysMet is checked, but the null branch below keeps it from being
  // shown. The days are set against those counted so far, not against the whole length.
  const achieved = `Achieved ${daysMet} of ${countedDays} days · ${toPercent(rate)} current adherence`;
  return {
    text: `Day ${currentDay} of ${totalDays}`,
    details:
      daysMet === null
        ? []
        : hasSegments
          ? [achieved, getRewardText(progress)]
          : ['Tap for challenge details'],
    streak: getStreakText(progress),
    hasSegments,
    isAchieved: isOnTrack,
  };
}

function describeCompleted(
  { dailyAdherenceByDay, daysMet }: Challenge,
  { isGoalMet, rate, requiredRate, totalDays }: ChallengeProgress,
): CardContent {
  // Worked out ahead of the null check, because both results carry the streak.
  const streak = formatLongestStreak(calculateLongestStreak(dailyAdherenceByDay));
  // Without a number of days met there is no text, no details and no segments, but the streak and
  // the colour of the badge remain.
  if (daysMet === null) return { text: null, streak, isAchieved: isGoalMet };
  // A completed challenge is measured against all its days, unlike an active one, which is
  // measured against the counted days.
  return {
    text: `Achieved ${daysMet} of ${totalDays} days · ${toPercent(rate)} adherence`,
    details:
      requiredRate === null
        ? []
        : [isGoalMet ? 'Goal achieved! 🎉' : `Needed ${toPercent(requiredRate)} for reward`],
    streak,
    hasSegments: !!dailyAdherenceByDay,
    isAchieved: isGoalMet,
  };
}

interface ChallengeCardProps {
  challenge: Challenge;
  /**
   * Handed in by the caller and not worked out from the dates here. It must fit the challenge,
   * since it picks the wording, the tags and the card id.
   */
  status: ChallengeStatus;
  /** Not needed where all are of one status. */
  hasStatusTag?: boolean;
  onPress: () => void;
}

/** A challenge of the member in short. */
export function ChallengeCard({ challenge, status, hasStatusTag = true, onPress }: ChallengeCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const today = useTodaysDateStr();
  const { challengeName, endDate, startDate } = challenge;
  const progress = getChallengeProgress(challenge, today, status === 'completed');
  // Any status other than active or completed gets the wording of a challenge that is yet to
  // start.
  const content: CardContent =
    status === 'active'
      ? describeActive(challenge, progress)
      : status === 'completed'
        ? describeCompleted(challenge, progress)
        : { text: formatChallengeStartText(startDate, today), details: ["You're enrolled"] };
  // These defaults stand in for undefined only. A null streak or text passes through and is left
  // out by the checks in the markup. Content that leaves out isAchieved, as for an upcoming
  // challenge, gives a grey trophy.
  const { details = [], hasSegments = false, isAchieved = false, streak, text } = content;
  // Drawn inside the row of tags, so a card without the status tag does not show it either.
  const finalDays = status === 'active' ? computeFinalDaysText(progress.daysLeft) : null;
  return (
    <PressableCard
      cardId={status === 'completed' ? `past-challenge-${challengeName}` : `challenge-item-${status}`}
      glass={theme.dark}
      onPress={onPress}
      style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          {hasStatusTag && (
            <View style={styles.tags}>
              <ChallengeTag {...TAGS[status]} />
              {finalDays && <ChallengeTag label={finalDays} role="warning" />}
            </View>
          )}
          <Headline style={styles.name}>{challengeName}</Headline>
          <Footnote color="tertiary">
            {formatChallengeDateRange(startDate, endDate)}
            {status === 'upcoming' && ` · ${progress.totalDays} days`}
          </Footnote>
          {text && <Body color="secondary">{text}</Body>}
          {details.map(
            (detail) =>
              detail && (
                <Footnote color="tertiary" key={detail}>
                  {detail}
                </Footnote>
              ),
          )}
        </View>
        <ChevronIcon color="tertiary" size={20} />
      </View>
      {hasSegments && <ChallengeAdherenceSegments challenge={challenge} today={today} />}
      {streak && <StreakText text={streak} />}
      <View style={styles.badge}>
        <ChallengeBadge achieved={isAchieved} size={BADGE} />
      </View>
    </PressableCard>
  );
}

/**
 * The texts take all the free width of the row, which puts the chevron at its right end. The badge
 * is positioned absolutely and so takes no room from them.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.sm, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  texts: { flex: 1, gap: spacing.xxs },
  // The badge lies in the corner.
  badge: { position: 'absolute', right: spacing.sm, top: spacing.sm },
  name: { paddingRight: spacing.s },
  tags: { flexDirection: 'row', gap: spacing.s, marginBottom: spacing.xs },
}));
