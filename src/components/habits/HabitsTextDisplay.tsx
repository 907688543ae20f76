/*
 * Shows a day's habits as text, one line of fixed height for each, with the value reached, the
 * goal and a short coloured name. HabitsTextDisplayCore reads the day's progress and hands each
 * attainment to HabitLine, which turns the numbers into components of value and unit. The skeleton
 * uses the same line style, so three waiting rows take the height of three real lines. Nothing is
 * shown in the view while the progress hook gives no list.
 */
import { View } from 'react-native';

import { getShownActual } from '@/data/habit-targets/getShownActual';
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { useHabitProgressForDay } from '@/data/habit-targets/habitHistoryHooks';
import { METRIC_UNIT_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import {
  componentsToFlatString,
  numberWithComma,
  useValueComponents,
} from '@/data/habit-targets/valueComponents';
import { Control } from '@/design-system/press/Control';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { getHabitMetricPrimaryColor } from './getHabitMetricPrimaryColor';

/**
 * Names short enough to stand beside two figures. A metric without an entry here takes its name
 * from METRIC_UNIT_NAME_MAPPING, so a new metric still gets a label, though perhaps a long one.
 */
const SHORT_LABELS: Partial<Record<HabitAttainment['metric'], string>> = {
  exercise_duration: 'exercise',
  mindful_minutes: 'mindful',
  net_carbs: 'net carbs',
  sleep_duration: 'sleep',
  spike_free_days: 'spike-free',
  step_count: 'steps',
  strenuous_workouts: 'workouts',
  total_calories: 'calories',
  total_protein: 'protein',
  total_fiber: 'fiber',
  total_saturated_fat: 'sat fat',
  water_intake: 'water',
};
/**
 * Limits how far the system's text size can enlarge the figures, because a line keeps its height
 * of 34 however large the text is.
 */
const LARGEST_TEXT = 1.1;
const LINE_HEIGHT = 34;

interface HabitLineProps {
  habit: HabitAttainment;
  onPress?: () => void;
}

/** "82 g / 100 g protein" */
function HabitLine({ habit, onPress }: HabitLineProps) {
  const { goal, metric } = habit;
  const theme = useTheme();
  const styles = createStyles(theme);
  const color = getHabitMetricPrimaryColor(metric, theme);
  // Is also part of the elementId below, there in its original case, so a changed label changes
  // that id too.
  const label = SHORT_LABELS[metric] ?? METRIC_UNIT_NAME_MAPPING[metric];
  // The value comes as a list because one amount can need several units. Two components, 7 with
  // "h" and 30 with "min", are joined by the index test below into "7 h 30 min", with the units in
  // smaller type.
  const value = useValueComponents(getShownActual(habit), metric, {
    context: 'TODAY_HABITS_TEXT_METRIC_VALUE',
  });
  // Can be empty, and then the line leaves out the slash together with the goal.
  const target = useValueComponents(goal, metric, { context: 'TODAY_HABITS_TEXT_GOAL_VALUE' });
  // In the dark theme the dot is left out, and only the label carries the habit's colour.
  const line = (
    <View style={styles.line}>
      {!theme.dark && <View style={[styles.dot, { backgroundColor: color }]} />}
      <Headline maxFontSizeMultiplier={LARGEST_TEXT} style={styles.figure}>
        {value.map(({ value: number, unit }, index) => (
          <Headline key={index} maxFontSizeMultiplier={LARGEST_TEXT}>
            {index > 0 && ' '}
            {numberWithComma(number)}
            {unit && (
              <Footnote color="tertiary" maxFontSizeMultiplier={LARGEST_TEXT}>
                {` ${unit}`}
              </Footnote>
            )}
          </Headline>
        ))}
      </Headline>
      {target.length > 0 && (
        <Footnote color="secondary" maxFontSizeMultiplier={LARGEST_TEXT} style={styles.figure}>
          {`/ ${componentsToFlatString(target)}`}
        </Footnote>
      )}
      <Callout color={color} maxFontSizeMultiplier={1} numberOfLines={1} style={styles.label}>
        {label.toLowerCase()}
      </Callout>
    </View>
  );
  // Without a handler the plain line is returned, so that a list which is only read has no
  // elements that react to touch.
  if (!onPress) return line;
  return (
    // The card around the lines is the button.
    <Control accessibilityRole="none" elementId={`habitsTextDisplay.habits.hero.${label}`} onPress={onPress}>
      {line}
    </Control>
  );
}

interface HabitsTextDisplayProps {
  /** "yyyy-MM-dd", a day with all its habit loops. */
  date: string;
  /**
   * Is the same for every line and is not told which habit was pressed.
   */
  onHabitPress?: () => void;
}

/** The day's habits in a line each. */
export const HabitsTextDisplayCore = ({ date, onHabitPress }: HabitsTextDisplayProps) => (
  // Beside rings a long name is shortened, not cut off by the card's edge.
  <View style={{ flexShrink: 1 }}>
    {useHabitProgressForDay(date)?.map((habit) => (
      <HabitLine habit={habit} key={habit.metric} onPress={onHabitPress} />
    ))}
  </View>
);

/**
 * Each row starts its animation this much after the one above it: 0, 100 and 200 ms for the three
 * rows.
 */
const ROW_DELAY_MS = 100;

export function HabitsTextDisplaySkeleton() {
  const { borderRadii } = useTheme();
  const styles = createStyles(useTheme());
  return (
    <View aria-busy>
      {[0, 1, 2].map((row) => (
        <View key={row} style={styles.line}>
          {[50, 90].map((width) => (
            <Skeleton
              delay={row * ROW_DELAY_MS}
              height={14}
              key={width}
              radius={borderRadii.s}
              width={width}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * When room runs out, only the label may shrink, and with its single line it is then shortened;
 * the figures keep their full width, since a cut number would be read as a different one.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  line: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs, height: LINE_HEIGHT },
  dot: { borderRadius: 3, height: 6, marginRight: spacing.xxs, width: 6 },
  figure: { flexShrink: 0 },
  label: { flexShrink: 1 },
}));
