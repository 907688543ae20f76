/*
 * Takes the vertical timeline through a flight: the app goes to the background, time zone and
 * clock change, and the app comes back. A log made after landing must then show up under the date
 * of the new place.
 */
import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';
import { MeProvider } from '@/data/user/MeProvider';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { atTime } from '@test/atTime';
import { moveToTimeZone } from '@test/moveToTimeZone';
import { withStandIn } from '@test/withStandIn';

import { useGetDataForVerticalTimeline } from './useGetDataForVerticalTimeline';

jest.mock('@/platform/locale', () => ({
  ...jest.requireActual<object>('@/platform/locale'),
  // Asks for the zone at each call, so that it can change in the middle of a test.
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
}));

withStandIn({ now: () => Date.now() });

const listeners = new Set<(state: AppStateStatus) => void>();
// Collects the listeners for app state, so that turn can call them as if the phone had changed it.
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
const turn = (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state)));

afterAll(() => moveToTimeZone('America/New_York'));

// The landings in local time are 21:20 on June 18 in Los Angeles, 01:30 on June 19 in Kolkata and
// 19:00 on June 17 in Honolulu. All start from 11:00 on June 18 in New York.
test.each([
  ['the date it left', 'America/Los_Angeles', '2025-06-19T04:20:00Z', '2025-06-18'],
  ['the next date', 'Asia/Kolkata', '2025-06-18T20:00:00Z', '2025-06-19'],
  ['the day before', 'Pacific/Honolulu', '2025-06-18T05:00:00Z', '2025-06-17'],
])('a flight that lands on %s: what is logged there is on today', async (_, zone, landing, date) => {
  moveToTimeZone('America/New_York');
  atTime('2025-06-18T15:00:00Z');
  await database.write((writer) => writer.reset());
  await signInWithPassword('ben@example.com', 'sample-password');
  const { result } = renderHook(
    () => {
      const today = useTodaysDateStr();
      return { today, ...useGetDataForVerticalTimeline(today).data };
    },
    {
      wrapper: ({ children }) => (
        <QueryClientProvider client={queryClient}>
          <MeProvider>{children}</MeProvider>
        </QueryClientProvider>
      ),
    },
  );
  // The day of departure has to be on view first, or the landing would be a first load and not a
  // change.
  await waitFor(() => expect(result.current.date).toBe('2025-06-18'));

  turn('background');
  moveToTimeZone(zone);
  atTime(landing);
  turn('active');
  await act(() => createLogAndMarkItAsPending({ type: 'WATER_INTAKE', timestamp: Date.now() }));
  // Records of the former day stay until the new ones are in, so the log is awaited before the
  // dates are compared.
  await waitFor(() => expect(result.current.waterIntake).toHaveLength(1));
  expect(result.current).toMatchObject({ date, today: date });
});
