import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { Challenge, ChallengeStatus } from '@/data/challenges/Challenge';
import {
  type ChallengeProgress,
  getChallengeProgress,
  getLongestStreak,
} from '@/data/challenges/challengeProgress';
import {
  formatChallengeDateRange,
  formatChallengeStartText,
  getFinalDaysText,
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

import { ChallengeAdherenceSegments } from './ChallengeAdherenceSegments';
import { ChallengeBadge } from './ChallengeBadge';
import { ChallengeTag } from './ChallengeTag';
import { StreakText } from './StreakText';

const TAGS = {
  active: { label: 'Current', role: 'interactive' },
  upcoming: { label: 'Upcoming', role: 'accent' },
  completed: { label: 'Completed', role: 'secondary' },
} as const;

/** What the reward still asks for. */
function getRewardText({
  daysToGetOnTrack: days,
  isOnTrack,
  requiredRate,
}: ChallengeProgress): string | null {
  if (requiredRate === null) return null;
  if (isOnTrack) return 'On track for reward ✓';
  if (days === null) return `Need ${toPercent(requiredRate)} for reward`;
  return `Hit the next ${days} day${days > 1 ? 's' : ''} to stay on track`;
}

function getStreakText(isOver: boolean, challenge: Challenge, { isTodayMet, streak }: ChallengeProgress) {
  if (isOver) {
    const longest = getLongestStreak(challenge.dailyAdherenceByDay);
    return longest > 1 ? `Longest streak: ${longest} days` : null;
  }
  if (streak < 2) return null;
  return isTodayMet ? `${streak}-day streak` : `Complete today to continue your ${streak}-day streak!`;
}

function getTexts(challenge: Challenge, status: ChallengeStatus, today: string, progress: ChallengeProgress) {
  const { countedDays, currentDay, daysMet, isGoalMet, rate, requiredRate, totalDays } = progress;
  if (status === 'upcoming') return [formatChallengeStartText(challenge.startDate, today), "You're enrolled"];
  const achieved =
    challenge.daysMet !== null && countedDays > 0
      ? `Achieved ${daysMet} of ${countedDays} days · ${toPercent(rate)} adherence`
      : 'Tap for challenge details';
  if (status === 'active') return [`Day ${currentDay} of ${totalDays}`, achieved, getRewardText(progress)];
  const goal = isGoalMet ? 'Goal achieved! 🎉' : `Needed ${toPercent(requiredRate ?? 0)} for reward`;
  return requiredRate === null ? [achieved] : [goal, achieved];
}

interface ChallengeCardProps {
  challenge: Challenge;
  status: ChallengeStatus;
  onPress: () => void;
}

/** A challenge of the member in short. */
export function ChallengeCard({ challenge, status, onPress }: ChallengeCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const today = useTodaysDateStr();
  const progress = getChallengeProgress(challenge, today);
  const isOver = status === 'completed';
  const [first, ...others] = getTexts(challenge, status, today, progress);
  const finalDays = status === 'active' ? getFinalDaysText(progress.daysLeft) : null;
  const streak = status === 'upcoming' ? null : getStreakText(isOver, challenge, progress);
  return (
    <PressableCard
      cardId={`challenge-item-${status}`}
      glass={theme.dark}
      onPress={onPress}
      style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={styles.tags}>
            <ChallengeTag {...TAGS[status]} />
            {finalDays && <ChallengeTag label={finalDays} role="warning" />}
          </View>
          <Headline numberOfLines={1}>{challenge.challengeName}</Headline>
          <Footnote color="tertiary">
            {formatChallengeDateRange(challenge.startDate, challenge.endDate)}
            {status === 'upcoming' && ` · ${progress.totalDays} days`}
          </Footnote>
          <Body color="secondary">{first}</Body>
          {others.map(
            (text) =>
              text && (
                <Footnote color="tertiary" key={text}>
                  {text}
                </Footnote>
              ),
          )}
        </View>
        <ChallengeBadge
          achieved={status !== 'upcoming' && (isOver ? progress.isGoalMet : progress.isOnTrack)}
          size={32}
        />
        <ChevronIcon color="tertiary" size={20} />
      </View>
      {status !== 'upcoming' && <ChallengeAdherenceSegments challenge={challenge} today={today} />}
      {streak && <StreakText text={streak} />}
    </PressableCard>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.sm, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  texts: { flex: 1, gap: spacing.xxs },
  tags: { flexDirection: 'row', gap: spacing.s, marginBottom: spacing.xs },
}));
