/*
 * Follows a workout from the log to the week's count. It signs in, syncs, reads the count for a
 * Wednesday, logs a strenuous workout on the Tuesday before and syncs again, after which the
 * mounted hook has to show one more.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { HealthLogType } from '@/data/gql/enums';
import { addLogMutation } from '@/data/logs/graphql/CreateLog';
import { syncLogs } from '@/data/logs/syncLogs';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useWeeklyGoalProgressForDay } from './useWeeklyGoalProgressForDay';

/**
 * A Wednesday, whose week began on Sunday 15 June, so the workout of the 17th lies within it.
 */
const now = new Date('2025-06-18T12:00').getTime();
withStandIn({ now: () => now });

test('a workout counts for the week at once, also on the days after it', async () => {
  atTime(now);
  await signInWithPassword('ann@example.com', 'sample-password');
  await syncLogs();
  const { result } = renderHook(() => useWeeklyGoalProgressForDay('2025-06-18', true).data, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  // The count is compared with its earlier value, so that has to be loaded before the workout is
  // added.
  await waitFor(() => expect(result.current).toBeDefined());
  // A missing count becomes NaN, which no real number equals, so the test cannot pass on it by
  // luck.
  const before = result.current?.strenuous_workouts ?? NaN;
  const timestamp = new Date('2025-06-17T18:00').getTime();
  await addLogMutation({
    type: HealthLogType.Exercise,
    timestamp,
    endTimestamp: timestamp + 30 * 60_000,
    payload: { isStrenuous: true },
  });
  await syncLogs();
  await waitFor(() => expect(result.current?.strenuous_workouts).toBe(before + 1));
});
