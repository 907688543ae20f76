/*
 * Shows the member's goal once the active program is known, and leaves the screen when that
 * program has none. The outer component deals with loading the program; the inner one gets a goal
 * for certain and loads its measurements. The chosen period becomes a start date, which both the
 * measurement query and the chart receive, so they cover the same span. From the measurements come
 * the headline value and a short preview of logs, with a button that leads to the full list.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { GoalLogRow } from '@/components/goals/GoalLogRow';
import { listGoalLogs } from '@/components/goals/GoalMeasurementLog';
import { useGoalInfo } from '@/data/goals/goalInfo';
import { formatMeasurementValue } from '@/data/goals/goalMeasurements';
import { useGoalMeasurementsSince } from '@/data/goals/useGoalMeasurements';
import type { ProgramGoal } from '@/data/programs/ProgramGoal';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Title1 } from '@/design-system/typography/Title1';
import { Title3 } from '@/design-system/typography/Title3';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { parseDate } from '@/lib/dateHelper/formatDate';

import { GoalChart } from './_components/GoalChart';
import { TimePeriodSelector } from './_components/TimePeriodSelector';
import { getTimePeriodStart, type TimePeriod } from './_utils/timePeriods';

const PREVIEW_LOGS = 3;

/** The goal of the member's program: its newest value, how it developed, and the latest logs. */
export function GoalDashboard() {
  useNewScreenHeaderStyle('Your Goal');
  const navigation = useNavigation();
  const program = useActiveProgram();
  // Waits for success, so a program that is still loading or has failed is not mistaken for one
  // without a goal.
  const hasNoGoal = program.isSuccess && !program.data?.goal;
  useEffect(() => {
    // Done in an effect because navigating during render is not allowed. If there is no screen to
    // go back to, this one stays with nothing under its header.
    if (hasNoGoal && navigation.canGoBack()) navigation.goBack();
  }, [hasNoGoal, navigation]);
  return (
    <Loaded failure="Your goal could not be loaded" of={program}>
      {(known) => known?.goal && <Dashboard goal={known.goal} />}
    </Loaded>
  );
}

/**
 * Separate from the screen so that its hooks run only with a goal at hand.
 */
function Dashboard({ goal }: { goal: ProgramGoal }) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const [period, setPeriod] = useState<TimePeriod>('6m');
  // Kept until another period is chosen, so that renders in between hand the same start to the
  // query and the chart.
  const since = useMemo(() => getTimePeriodStart(period), [period]);
  const { label, measurementLogs, summaryMeasurement, unit } = useGoalInfo(goal.type);
  const { fetchNextPage, isError, isFetching, measurements } = useGoalMeasurementsSince(goal, since);
  // Takes the last entry of each measurement's list, which relies on the lists running from old to
  // new, and picks the latest of these. Comparing dates as text works as long as year, month and
  // day stand in that order with leading zeros. If one list ends on Monday and another on Tuesday,
  // Tuesday's value is shown; if all are empty, latest is undefined.
  const latest = Object.values(measurements)
    .flatMap((list) => list.slice(-1))
    .toSorted((one, other) => other.date.localeCompare(one.date))[0];
  // Keeps the first three, so the heading "Recent Logs" depends on listGoalLogs putting the newest
  // first.
  const logs = listGoalLogs(measurements, measurementLogs).slice(0, PREVIEW_LOGS);
  // "No data yet" is said only when it is known.
  if (!latest && isFetching) return <LoadingIndicator />;
  // Replaces the screen only when there is nothing to show; with a value at hand a failed fetch
  // leaves the dashboard in place. Trying again sets isFetching, which brings back the loading
  // indicator above.
  if (!latest && isError)
    return (
      <ScreenNotice
        button={{ buttonId: 'goalDashboard.retry', title: 'Try again', onPress: () => void fetchNextPage() }}
        message="Check your connection and try again."
        title="Your goal could not be loaded"
      />
    );
  // From here on either a value exists or the fetch ended without an error, so the dash and "No
  // data yet" are true statements about the chosen period.
  return (
    <TideraScrollView contentContainerStyle={styles.content} style={styles.screen}>
      <Title1 accessibilityRole="header" style={styles.title}>
        {label}
      </Title1>
      <View style={styles.card}>
        <Title1 fontSize={32} fontWeight="700">
          {latest ? `${formatMeasurementValue(latest.value, summaryMeasurement)} ${unit}` : '–'}
        </Title1>
        <Caption1 color="secondary" fontSize={14}>
          {latest ? displayableRelativeDate(parseDate(latest.date)) : 'No data yet'}
        </Caption1>
        <GoalChart goal={goal} since={since} />
      </View>
      <TimePeriodSelector onSelect={setPeriod} selected={period} />
      {logs.length > 0 && (
        <View>
          <View style={styles.sectionHeader}>
            <Title3 accessibilityRole="header">Recent Logs</Title3>
            <InlineTextButton
              buttonId="goalDashboard.viewAll"
              label="View All"
              onPress={() => navigation.navigate('GoalRecentLogs', { goal })}
            />
          </View>
          {logs.map((log) => (
            <GoalLogRow key={`${log.type} ${log.date.toISOString()}`} log={log} unit={unit} />
          ))}
        </View>
      )}
    </TideraScrollView>
  );
}

/**
 * The content has no horizontal padding, so the card and the section header bring their own
 * margins. A new block placed directly in the scroll view would reach the screen's edges unless it
 * does the same.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary },
  content: { gap: spacing.m, paddingBottom: spacing.xl, paddingTop: spacing.m },
  title: { textAlign: 'center' },
  card: {
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.lg,
    marginHorizontal: spacing.m,
    padding: spacing.m,
  },
  sectionHeader: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: spacing.m,
  },
}));
