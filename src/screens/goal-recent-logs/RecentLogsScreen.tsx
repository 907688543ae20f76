/*
 * Lists a goal's logged measurements page by page, loading more as the end of the list comes near.
 * While there are no entries, the list shows nothing during a fetch, a retry notice after an
 * error, and otherwise a hint that nothing is logged; once entries exist, none of these appears.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

import { GoalLogRow } from '@/components/goals/GoalLogRow';
import { listGoalLogs } from '@/components/goals/GoalMeasurementLog';
import { useGoalInfo } from '@/data/goals/goalInfo';
import { useGetGoalMeasurements } from '@/data/goals/useGoalMeasurements';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { growAtEnd } from '@/design-system/lists/growAtEnd';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { useTheme } from '@/design-system/theme/useTheme';
import type { RouteOf } from '@/navigation/core/routes';

/** All that was measured for a goal, newest first. */
export function RecentLogsScreen() {
  useNewScreenHeaderStyle('Recent Logs');
  const { colors } = useTheme();
  const { goal } = useRoute<RouteOf<'GoalRecentLogs'>>().params;
  const { measurementLogs, unit } = useGoalInfo(goal.type);
  // What is left besides the measurements is the paging state, which both the list's growth and
  // the empty notices use.
  const { measurements, ...pages } = useGetGoalMeasurements(goal);
  const { fetchNextPage, isError, isFetching } = pages;
  const logs = useMemo(() => listGoalLogs(measurements, measurementLogs), [measurements, measurementLogs]);
  return (
    <TideraFlatList
      {...growAtEnd(pages)}
      data={logs}
      keyExtractor={({ date, type, value }) => `${date.toISOString()} ${type} ${value}`}
      ListEmptyComponent={
        isFetching ? null : isError ? (
          <ScreenNotice
            button={{
              buttonId: 'goalRecentLogs.retry',
              title: 'Try again',
              // isFetching is checked before isError, so a retry takes this notice away while it
              // runs.
              onPress: () => void fetchNextPage(),
            }}
            message="Check your connection and try again."
            title="Your logs could not be loaded"
          />
        ) : (
          <ScreenNotice message="What you log for your goal will stand here." title="No logs yet" />
        )
      }
      onEndReachedThreshold={0.5}
      renderItem={({ item }) => <GoalLogRow log={item} unit={unit} />}
      style={{ backgroundColor: colors.background.primary }}
    />
  );
}
