/*
 * Turns the computed progress of a challenge that has begun into one card: a heading with tags,
 * two or three figures, and lines of encouragement. The numbers arrive ready in progress; the
 * helpers here choose the wording, and the longest streak of a finished challenge is the one value
 * still calculated from the daily entries. Parts without a meaningful value yet are left out or
 * show dashes.
 */
import { View } from 'react-native';

import { ChallengeAdherenceSegments } from '@/components/challenges/ChallengeAdherenceSegments';
import { ChallengeTag } from '@/components/challenges/ChallengeTag';
import { StreakText } from '@/components/challenges/StreakText';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { Challenge } from '@/data/challenges/Challenge';
import { type ChallengeProgress, calculateLongestStreak } from '@/data/challenges/challengeProgress';
import { formatLongestStreak, computeFinalDaysText, toPercent } from '@/data/challenges/challengeTexts';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';
import { countOf } from '@/lib/plural';

interface AdherenceSummaryProps {
  challenge: Challenge;
  progress: ChallengeProgress;
  isOver: boolean;
  /** "yyyy-MM-dd" */
  today: string;
}

/**
 * The fields carry the prop names of ChallengeTag, because the whole object is spread into it.
 */
type Standing = { label: string; role: 'accent' | 'interactive' | 'secondary' | 'warning' };

/**
 * The order of the checks decides the label. A finished challenge is settled first, then the open
 * first day, then the lack of any basis for a verdict, and only then the pace. Null means that no
 * tag is shown.
 */
function getStanding({ challenge, isOver, progress }: AdherenceSummaryProps): Standing | null {
  const { countedDays, daysLeft, isFirstDayOpen, isGoalMet, isOnTrack, requiredRate } = progress;
  const reached = challenge.incentives.length ? 'Reward achieved! 🎉' : 'Goal achieved! 🎉';
  if (isOver)
    return isGoalMet ? { label: reached, role: 'interactive' } : { label: 'Completed', role: 'secondary' };
  if (isFirstDayOpen) return { label: "Let's go!", role: 'accent' };
  // Without a counted day or a required rate there is no pace to judge, so the card claims neither
  // "On track" nor "Behind pace".
  if (!countedDays || requiredRate === null) return null;
  if (!isOnTrack) return { label: 'Behind pace', role: 'warning' };
  // A goal met early is not announced yet: with isGoalMet true and daysLeft 3 the label stays "On
  // track ✓", and with daysLeft 0 it becomes the achieved text.
  return { label: daysLeft === 0 && isGoalMet ? reached : 'On track ✓', role: 'interactive' };
}

/** About the days in a row that the member has, or could have. */
function getStreakEncouragement({ daysLeft, isTodayMet, streak }: ChallengeProgress): string {
  const run = `${streak}-day streak`;
  // The clapping hands begin at a streak of 6; a streak of 5 goes without.
  const clap = streak > 5 ? ' 👏' : '';
  // An unmet today comes first, since the streak is still at stake. With streak 4 and isTodayMet
  // false the text asks to complete today, even on the final day.
  if (streak > 1 && !isTodayMet) return `Complete today to continue your ${run}!${clap}`;
  if (streak > 1)
    return daysLeft ? `Keep your ${run} going!${clap}` : `Great job continuing your ${run}!${clap}`;
  // From here on the streak is 0 or 1, too short to be called one, so the text speaks of starting
  // a streak instead of keeping it.
  if (isTodayMet) return "Great job meeting today's requirements! Continue tomorrow to start a streak.";
  return daysLeft
    ? "Meet today's requirements to start a completion streak!"
    : "It's the final day – finish strong!";
}

function Figure({ value, label }: { value: string; label: string }) {
  const styles = createStyles(useTheme());
  // Being accessible, the group is read out as one element, so a screen reader gives the value
  // together with its label.
  return (
    <View accessible style={styles.figure}>
      <Title3 maxFontSizeMultiplier={1.2}>{value}</Title3>
      <Footnote color="tertiary" maxFontSizeMultiplier={1.2} style={styles.label}>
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
  const { countedDays, currentDay, daysLeft, daysMet, isFirstDayOpen, rate, requiredRate, totalDays } =
    progress;
  const { daysToGetOnTrack } = progress;
  const standing = getStanding(props);
  // A finished challenge has no final days to announce, so the tag is left out.
  const finalDays = isOver ? null : computeFinalDaysText(daysLeft);
  // Either a text or a falsy value that hides the line. The comparison with 0 matters: a bare
  // countedDays && would yield the number 0, which React Native cannot render outside a Text.
  const streak = isOver
    ? formatLongestStreak(calculateLongestStreak(challenge.dailyAdherenceByDay))
    : countedDays > 0 && getStreakEncouragement(progress);
  // On day 1 the segments wait until the rate is 1, so the member does not begin with an unfilled
  // bar; from day 2 they show at any rate. Both adherence figures show dashes until a day has been
  // counted.
  return (
    <Card glass={theme.dark} style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.header}>
        <Headline style={styles.title}>
          {isOver ? `${totalDays} days` : `Day ${currentDay} of ${totalDays}`}
        </Headline>
        {finalDays && <ChallengeTag label={finalDays} role="warning" />}
        {standing && <ChallengeTag {...standing} />}
      </View>
      <View style={styles.figures}>
        <Figure label={'Days\nAchieved'} value={countedDays ? `${daysMet} of ${countedDays}` : '--'} />
        <Figure label={'Current\nAdherence'} value={countedDays ? toPercent(rate) : '--'} />
        {requiredRate !== null && <Figure label={'Required\nAdherence'} value={toPercent(requiredRate)} />}
      </View>
      {(currentDay > 1 || rate === 1) && <ChallengeAdherenceSegments challenge={challenge} today={today} />}
      {isFirstDayOpen && <Body color="secondary">Complete today's requirements to get started!</Body>}
      {streak && <StreakText text={streak} />}
      {!isOver && countedDays > 0 && daysLeft > 0 && (
        <Footnote color="tertiary">{`${countOf(daysLeft, 'day')} remaining`}</Footnote>
      )}
      {daysToGetOnTrack !== null && (
        <View style={styles.hint}>
          <TideraCommunityIcon name="lightbulb-outline" size={18} style={styles.hintIcon} />
          <Footnote color="secondary" style={styles.title}>
            {`Hit the next ${countOf(daysToGetOnTrack, 'day')} to stay on track`}
          </Footnote>
        </View>
      )}
    </Card>
  );
}

/**
 * title also styles the hint's text: its flex lets the sentence take the width left beside the
 * icon and wrap there.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  card: { gap: spacing.m, padding: spacing.m },
  header: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  title: { flex: 1 },
  figures: { flexDirection: 'row', gap: spacing.s },
  figure: { alignItems: 'center', flex: 1, gap: spacing.xxs },
  label: { textAlign: 'center' },
  hintIcon: { color: colors.text.warning },
  hint: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
}));
