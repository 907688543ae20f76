/*
 * Shows one habit's ring beside its amount, goal, name and description. The value and goal become
 * a progress figure, reckoned differently for habits with a limit, and Ring draws it, with a
 * duration of a second or of none while the member drags. When Ring reports completion and the
 * goal is reached, a celebration is laid over it, once for as long as the display stays mounted.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import { Ring } from '@/components/habits/rings/Ring';
import { limitProgress, plainProgress } from '@/components/habits/rings/ringLayout';
import { type HabitLoop, unitOf } from '@/data/habit-targets/habitLoopsContext';
import { isLimitTarget } from '@/data/habit-targets/habitMetrics';
import { numberWithComma } from '@/data/habit-targets/valueComponents';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { RingCelebration } from './RingCelebration';

const SIZE = 130;
const MOVE_MS = 1000;

interface HabitRingDisplayProps {
  habit: HabitLoop;
  value: number;
  /** The ring follows the member's finger. */
  isInteractive: boolean;
  /** Sparkles when the goal is reached. */
  celebrates: boolean;
}

/** The loop of one habit, with what it stands for. */
export function HabitRingDisplay({ habit, value, isInteractive, celebrates }: HabitRingDisplayProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { goal, goalDescription, metric, name, unit } = habit;
  const isLimit = isLimitTarget(metric);
  const ringColors = theme.colors.ringColors[metric] ?? theme.colors.ringColors.default;
  const amounts = { actual: value, goal };
  // Only the texts use the rounded amount; the ring gets the exact value and can stand between
  // whole numbers.
  const done = Math.round(value);
  const doneText = `${numberWithComma(done)} ${unitOf(done, unit)}`;
  const goalText = `${numberWithComma(goal)} ${unitOf(goal, unit)}`;
  const progress = isLimit ? limitProgress(amounts) : plainProgress(amounts);

  // Goes from none to now to over and never back, so logging beyond the goal does not start the
  // sparkles again.
  const [party, setParty] = useState<'none' | 'now' | 'over'>('none');
  // A habit with a limit is left out, since for it the goal is a bound and not an achievement.
  const isReached = celebrates && !isLimit && value >= goal;
  // Called by Ring and not on a change of value, so the sparkles wait for the ring's own signal.
  // The updater form reads the latest state without making the callback depend on it.
  const celebrate = useCallback(() => {
    if (isReached) setParty((last) => (last === 'none' ? 'now' : last));
  }, [isReached]);
  const endParty = useCallback(() => setParty('over'), []);
  // The start mark appears on a limit habit only while progress lies strictly between 1 and 2. It
  // is 2 wide and begins at 64 in a ring of 130, so its middle is at 65.
  return (
    <View
      accessible
      accessibilityLabel={`${name}: ${numberWithComma(done)} of ${goalText}`}
      style={styles.row}>
      <View style={styles.ring}>
        <Ring
          durationMs={isInteractive ? 0 : MOVE_MS}
          isLimitTarget={isLimit}
          onProgressComplete={celebrate}
          progress={progress}
          ringColors={ringColors}
          size={SIZE}
        />
        {isLimit && progress > 1 && progress < 2 && <View style={styles.start} />}
        {party === 'now' && (
          <RingCelebration onAnimationComplete={endParty} ringColor={ringColors[0]} ringSize={SIZE} />
        )}
      </View>
      <View style={styles.texts}>
        <Footnote color="secondary" maxFontSizeMultiplier={1.1}>
          <Footnote color="tertiary">{doneText}</Footnote>
          {` / ${goalText}`}
        </Footnote>
        <Headline
          allowFontScaling={false}
          numberOfLines={1}
          style={{ color: getHabitMetricPrimaryColor(metric, theme) }}>
          {name.toLowerCase()}
        </Headline>
        <Footnote color="secondary">{goalDescription}</Footnote>
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, justifyContent: 'center' },
  ring: { height: SIZE, width: SIZE },
  start: {
    backgroundColor: colors.text.primary,
    borderRadius: 1,
    height: 16,
    left: SIZE / 2 - 1,
    opacity: 0.5,
    position: 'absolute',
    top: 0,
    width: 2,
  },
  texts: { flexShrink: 1, gap: spacing.xxs },
}));
