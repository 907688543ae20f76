import { View } from 'react-native';

import { ChallengeAdherenceSegments } from '@/components/challenges/ChallengeAdherenceSegments';
import { ChallengeTag } from '@/components/challenges/ChallengeTag';
import { StreakText } from '@/components/challenges/StreakText';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { Challenge } from '@/data/challenges/Challenge';
import { type ChallengeProgress, getLongestStreak } from '@/data/challenges/challengeProgress';
import { getFinalDaysText, toPercent } from '@/data/challenges/challengeTexts';
import { Card } from '@/design-system/cards/Card';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';

interface AdherenceSummaryProps {
  challenge: Challenge;
  progress: ChallengeProgress;
  isOver: boolean;
  /** "yyyy-MM-dd" */
  today: string;
}

type Standing = { label: string; role: 'accent' | 'interactive' | 'secondary' | 'warning' };

function getStanding({ challenge, isOver, progress }: AdherenceSummaryProps): Standing | null {
  const { countedDays, daysLeft, isGoalMet, isOnTrack, requiredRate } = progress;
  const reached = challenge.incentives.length ? 'Reward achieved! 🎉' : 'Goal achieved! 🎉';
  if (isOver)
    return isGoalMet ? { label: reached, role: 'interactive' } : { label: 'Completed', role: 'secondary' };
  if (!countedDays) return { label: "Let's go!", role: 'accent' };
  if (requiredRate === null) return null;
  if (!isOnTrack) return { label: 'Behind pace', role: 'warning' };
  return { label: daysLeft === 0 && isGoalMet ? reached : 'On track ✓', role: 'interactive' };
}

function getEncouragement({ challenge, isOver, progress }: AdherenceSummaryProps): string | null {
  const { countedDays, daysLeft, isTodayMet, streak } = progress;
  if (isOver) {
    const longest = getLongestStreak(challenge.dailyAdherenceByDay);
    return longest > 1 ? `Longest streak: ${longest} days${longest > 5 ? ' 👏' : ''}` : null;
  }
  if (!countedDays) return "Complete today's requirements to get started!";
  const run = `${streak}-day streak`;
  const clap = streak > 5 ? ' 👏' : '';
  if (streak > 1 && !isTodayMet) return `Complete today to continue your ${run}!${clap}`;
  if (streak > 1)
    return daysLeft ? `Keep your ${run} going!${clap}` : `Great job continuing your ${run}!${clap}`;
  if (isTodayMet) return "Great job meeting today's requirements! Continue tomorrow to start a streak.";
  return daysLeft
    ? "Meet today's requirements to start a completion streak!"
    : "It's the final day – finish strong!";
}

function Figure({ value, label }: { value: string; label: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.figure}>
      <Title3>{value}</Title3>
      <Footnote color="tertiary" style={styles.label}>
        {label}
      </Footnote>
    </View>
  );
}

/** How the member does in a challenge that has begun. */
export function AdherenceSummary(props: AdherenceSummaryProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { challenge, isOver, progress, today } = props;
  const {
    countedDays,
    currentDay,
    daysLeft,
    daysMet,
    daysToGetOnTrack: days,
    rate,
    requiredRate,
    totalDays,
  } = progress;
  const standing = getStanding(props);
  const encouragement = getEncouragement(props);
  const finalDays = isOver ? null : getFinalDaysText(daysLeft);
  return (
    <Card style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.header}>
        <Headline style={styles.title}>
          {isOver ? `${totalDays} days` : `Day ${currentDay} of ${totalDays}`}
        </Headline>
        {finalDays && <ChallengeTag label={finalDays} role="warning" />}
        {standing && <ChallengeTag {...standing} />}
      </View>
      <View style={styles.figures}>
        <Figure label="Days achieved" value={countedDays ? `${daysMet} of ${countedDays}` : '--'} />
        <Figure label="Current adherence" value={countedDays ? toPercent(rate) : '--'} />
        {requiredRate !== null && <Figure label="Required adherence" value={toPercent(requiredRate)} />}
      </View>
      <ChallengeAdherenceSegments challenge={challenge} today={today} />
      {encouragement && <StreakText text={encouragement} />}
      {days !== null && (
        <Body color="secondary">{`Hit the next ${days} day${days === 1 ? '' : 's'} to stay on track`}</Body>
      )}
    </Card>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.m, padding: spacing.m },
  header: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  title: { flex: 1 },
  figures: { flexDirection: 'row', gap: spacing.s },
  figure: { alignItems: 'center', flex: 1, gap: spacing.xxs },
  label: { textAlign: 'center' },
}));
