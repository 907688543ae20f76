/*
 * Shows the logged data behind one habit metric on one day. The metric picks a component from a
 * lookup table, and that component calls its own data hook for the date. A shared block then turns
 * the loading state into a headline with cards or a chart below it. Since the hooks live inside
 * the picked component, the queries of the other metrics do not run.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ExerciseCard } from '@/components/timeline/ExerciseCard';
import { FoodTimelineItem } from '@/components/timeline/FoodTimelineItem';
import { SleepCard } from '@/components/timeline/SleepCard';
import { CARD_HEIGHT } from '@/components/timeline/TimelineItemCard';
import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { HealthLogType, type SupportedTargetMetricType } from '@/data/gql/enums';
import { useFoodLogsOfDay } from '@/data/logs/hooks/useFoodLogsOfDay';
import { useAllSleepDataParamsForDay } from '@/data/sleep/useAllSleepDataParamsForDay';
import { useStepsInRange } from '@/data/steps/useStepsInRange';
import { Loaded, type Loading } from '@/design-system/layout/Loaded';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

import { FullDayStepChart } from './FullDayStepChart';

/**
 * T follows from the loading state passed as `of`, so the render function gets the same row type
 * that the hook loads.
 */
interface BlockProps<T> {
  date: string;
  /** "Exercise Logs for", "No Exercise Data for" */
  title: string;
  emptyTitle: string;
  of: Loading<readonly T[]>;
  /**
   * Called only with at least one row, so callers need no empty case of their own.
   */
  children: (data: readonly T[]) => ReactNode;
}

/**
 * The length of the loaded list picks the headline: no rows give `emptyTitle` and no body, one or
 * more give `title` and the children. The day is appended to both, and the failure text uses it
 * too, which is why the titles end in "for".
 */
function Block<T>({ date, title, emptyTitle, of, children }: BlockProps<T>) {
  const styles = createStyles(useTheme());
  const day = displayableRelativeDate(parseDate(date));
  return (
    <Loaded failure={`The data for ${day} could not be loaded`} isSmall of={of}>
      {(data) => (
        <View style={styles.block}>
          <Headline accessibilityRole="header">
            {data.length ? title : emptyTitle} {day}
          </Headline>
          {data.length > 0 && children(data)}
        </View>
      )}
    </Loaded>
  );
}

function StepData({ date }: { date: string }) {
  // Skips the first of the step ring colours and draws the chart in the second.
  const [, tint] = useTheme().colors.ringColors.step_count;
  // One range serves both the query and the chart, so the axis spans the same time that the steps
  // were asked for.
  const range = useTimeRangeForDay(date);
  return (
    <Block date={date} emptyTitle="No Steps Data for" of={useStepsInRange(...range)} title="Step Data for">
      {(steps) => <FullDayStepChart color={tint} displayRange={range} steps={steps} />}
    </Block>
  );
}

function ExerciseData({ date }: { date: string }) {
  const entries = useEntriesByTypeAndRange([HealthLogType.Exercise], ...useTimeRangeForDay(date));
  return (
    <Block date={date} emptyTitle="No Exercise Data for" of={entries} title="Exercise Logs for">
      {(logs) => logs.map((entry) => <ExerciseCard entry={entry} key={entry.id} />)}
    </Block>
  );
}

/**
 * The food hook returns its loading state and its logs apart. Spreading `macros` first and setting
 * `data` after it keeps the state but swaps in the logs, so the block counts and lists meals.
 */
function MacroData({ date }: { date: string }) {
  const { foodLogsWithFoodItems, macros } = useFoodLogsOfDay(date);
  return (
    <Block
      date={date}
      emptyTitle="No Logs with Macros for"
      of={{ ...macros, data: foodLogsWithFoodItems }}
      title="Logs with Macros for">
      {(meals) =>
        meals.map((meal) => (
          <View key={meal.entry.id} style={{ height: CARD_HEIGHT }}>
            <FoodTimelineItem foodLogWithFoodItems={meal} />
          </View>
        ))
      }
    </Block>
  );
}

function SleepData({ date }: { date: string }) {
  return (
    <Block
      date={date}
      emptyTitle="No Sleep Data for"
      of={useAllSleepDataParamsForDay(date)}
      title="Sleep Data for">
      {(nights) => nights.map((sleep) => <SleepCard key={sleep.id} sleep={sleep} />)}
    </Block>
  );
}

/**
 * Protein and fiber share one component because both are read from the same food logs. `typeof
 * StepData` holds every entry to the single `date` prop, and `Partial` makes a lookup possibly
 * undefined.
 */
const DATA_OF: Partial<Record<SupportedTargetMetricType, typeof StepData>> = {
  step_count: StepData,
  exercise_duration: ExerciseData,
  sleep_duration: SleepData,
  total_protein: MacroData,
  total_fiber: MacroData,
};

/** What a habit's value of the day is made of. */
export function HabitData({ target, date }: { target: SupportedTargetMetricType; date: string }) {
  // The capital letter matters: JSX would take a lowercase name for a built-in element. A switch
  // to a metric with another component remounts it, so their different hooks never mix.
  const Data = DATA_OF[target];
  return Data ? <Data date={date} /> : null;
}

const createStyles = stylesFromTheme(({ spacing }) => ({ block: { gap: spacing.s, marginTop: spacing.m } }));
