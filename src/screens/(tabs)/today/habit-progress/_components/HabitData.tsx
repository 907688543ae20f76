import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ExerciseCard } from '@/components/timeline/ExerciseCard';
import { CARD_HEIGHT } from '@/components/timeline/TimelineItemCard';
import { FoodTimelineItem } from '@/components/timeline/FoodTimelineItem';
import { SleepCard } from '@/components/timeline/SleepCard';
import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { HealthLogType, type SupportedTargetMetricType } from '@/data/gql/enums';
import { useFoodLogsOfDay } from '@/data/logs/hooks/useFoodLogsOfDay';
import { useAllSleepDataParamsForDay } from '@/data/sleep/useAllSleepDataParamsForDay';
import { useStepsInRange } from '@/data/steps/useStepsInRange';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

import { FullDayStepChart } from './FullDayStepChart';

interface BlockProps {
  date: string;
  /** "Exercise Logs for", "No Exercise Data for" */
  title: string;
  emptyTitle: string;
  isEmpty: boolean;
  children: ReactNode;
}

function Block({ date, title, emptyTitle, isEmpty, children }: BlockProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.block}>
      <Headline accessibilityRole="header">
        {isEmpty ? emptyTitle : title} {displayableRelativeDate(parseDate(date))}
      </Headline>
      {!isEmpty && children}
    </View>
  );
}

function StepData({ date }: { date: string }) {
  const [, tint] = useTheme().colors.ringColors.step_count;
  const range = useTimeRangeForDay(date);
  const { value: steps } = useStepsInRange(...range);
  return (
    <Block date={date} emptyTitle="No Steps Data for" isEmpty={!steps?.length} title="Step Data for">
      <FullDayStepChart color={tint} displayRange={range} steps={steps ?? []} />
    </Block>
  );
}

function ExerciseData({ date }: { date: string }) {
  const { value: entries } = useEntriesByTypeAndRange([HealthLogType.Exercise], ...useTimeRangeForDay(date));
  return (
    <Block date={date} emptyTitle="No Exercise Data for" isEmpty={!entries?.length} title="Exercise Logs for">
      {entries?.map((entry) => (
        <ExerciseCard entry={entry} key={entry.id} />
      ))}
    </Block>
  );
}

function MacroData({ date }: { date: string }) {
  const { foodLogsWithFoodItems: meals } = useFoodLogsOfDay(date);
  return (
    <Block
      date={date}
      emptyTitle="No Logs with Macros for"
      isEmpty={!meals.length}
      title="Logs with Macros for">
      {meals.map((meal) => (
        <View key={meal.entry.id} style={{ height: CARD_HEIGHT }}>
          <FoodTimelineItem foodLogWithFoodItems={meal} />
        </View>
      ))}
    </Block>
  );
}

function SleepData({ date }: { date: string }) {
  const { value: nights } = useAllSleepDataParamsForDay(date);
  return (
    <Block date={date} emptyTitle="No Sleep Data for" isEmpty={!nights?.length} title="Sleep Data for">
      {nights?.map((sleep) => (
        <SleepCard key={sleep.id} sleep={sleep} />
      ))}
    </Block>
  );
}

const DATA_OF: Partial<Record<SupportedTargetMetricType, typeof StepData>> = {
  step_count: StepData,
  exercise_duration: ExerciseData,
  sleep_duration: SleepData,
  total_protein: MacroData,
  total_fiber: MacroData,
};

/** What a habit's value of the day is made of. */
export function HabitData({ target, date }: { target: SupportedTargetMetricType; date: string }) {
  const Data = DATA_OF[target];
  return Data ? <Data date={date} /> : null;
}

const createStyles = stylesFromTheme(({ spacing }) => ({ block: { gap: spacing.s, marginTop: spacing.m } }));
