/*
 * Plays changes of the app's state against a test backend and checks what a return to the app
 * starts: the registration of the visit, and that of a changed time zone with the loading that
 * follows. The listeners that the code adds are collected here, so that a test can call them
 * itself. The tests share one signed-in member and the mocked time zone, so each begins with the
 * zone that the one before has left, and their order matters.
 */
import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { AppState, type AppStateStatus } from 'react-native';

import { queryClient } from '@/data/backend/queryClient';
import { syncDatabaseWithTimeout } from '@/data/dbConfig/syncDatabase';
import { pollForInsights } from '@/data/insights/pollForInsights';
import { doLogin } from '@/data/start-up/doLogin';
import { TimezoneChecker } from '@/data/sync-starts/TimezoneChecker';
import { isDaySyncedForDataset, markDayAsSyncedForDataset } from '@/data/syncControl/syncedDays';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { delay } from '@/lib/promiseHelper';
import { isAtHome } from '@/navigation/core/isAtHome';
import { getTimeZone } from '@/platform/locale';
import { withStandIn } from '@test/withStandIn';

import { ME_QUERY_KEY } from './getMe';
import { MeProvider } from './MeProvider';
import { useRegisterAppOpen } from './useRegisterAppOpen';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }));
// Not at home to begin with; the last test changes this to show that the reload waits for it.
jest.mock('@/navigation/core/isAtHome', () => ({ isAtHome: jest.fn(() => false) }));
jest.mock('@/platform/locale', () => ({
  ...jest.requireActual<object>('@/platform/locale'),
  getTimeZone: jest.fn(() => 'America/New_York'),
}));
jest.mock('@/data/dbConfig/syncDatabase', () => ({ syncDatabaseWithTimeout: jest.fn(async () => null) }));
jest.mock('@/data/insights/pollForInsights', () => ({ pollForInsights: jest.fn(() => () => {}) }));
jest.mock('@/lib/instrumentation/sendErrorReport');

const standIn = withStandIn();
const asked = (operation: string) => standIn().requests.filter(({ name }) => name === operation);

const listeners = new Set<(state: AppStateStatus) => void>();
// Removing a subscription takes its listener out of the set, so that an unmounted hook hears of no
// later change.
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
const turn = (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state)));

const openApp = () =>
  render(
    <QueryClientProvider client={queryClient}>
      <MeProvider>
        <TimezoneChecker />
      </MeProvider>
    </QueryClientProvider>,
  );

beforeAll(() => doLogin('ann@example.com', 'sample-password'));
beforeEach(() => {
  // Calling the listeners does not change this property, so it is set here and reads active
  // throughout a test.
  AppState.currentState = 'active';
  queryClient.clear(); // what was just answered is not asked for again
  // The list is emptied in place, so that each test counts its own requests from zero.
  standIn().requests.length = 0;
  // This forgets the calls but keeps the return values, which is why a time zone set in one test
  // still holds in the next.
  jest.clearAllMocks();
});

test('a visit is registered with three tries, and what it has started ends with it', async () => {
  const USAGE = 'RegisterUserLastAppUsageDate';
  // Three of the four failures use up the tries of the first visit, and the fourth meets the first
  // try of the second visit.
  standIn().fail({ on: USAGE, code: 'NOT_FOUND', times: 4 });
  const { unmount } = renderHook(useRegisterAppOpen);
  turn('inactive');
  turn('active');
  await waitFor(() => expect(sendErrorReport).toHaveBeenCalledTimes(1), { timeout: 10_000 });
  expect(asked(USAGE)).toHaveLength(3);
  expect(pollForInsights).toHaveBeenCalledTimes(1);

  turn('background');
  turn('active');
  await waitFor(() => expect(asked(USAGE)).toHaveLength(4));
  turn('background');
  // Gives another try the time to run. The count stays at four because leaving the app has ended
  // the visit, and so nothing is reported either.
  await delay(2500);
  expect(asked(USAGE)).toHaveLength(4);
  expect(sendErrorReport).toHaveBeenCalledTimes(1);
  expect(pollForInsights).toHaveBeenCalledTimes(1);
  unmount();
});

test('a time zone whose registration got no answer is not taken for one that everything was loaded for', async () => {
  const { unmount } = openApp();
  await waitFor(() => expect(asked('GetMe')).toHaveLength(1));
  await act(() => delay(300));
  jest.mocked(getTimeZone).mockReturnValue('Asia/Tokyo');
  // The backend does the work and only its answer is lost, so the app cannot tell whether the zone
  // was registered.
  standIn().fail({ on: 'RegisterTimezone', afterWork: true, offline: true });
  turn('background');
  turn('active');
  await waitFor(() => expect(asked('RegisterTimezone')).toHaveLength(1));
  // Fetches the member anew after the lost answer. That alone must not pass for the full loading
  // that a new zone calls for, so the next return has to register it again.
  await act(() => queryClient.invalidateQueries({ queryKey: ME_QUERY_KEY }));
  await act(() => delay(300));

  turn('background');
  turn('active');
  await waitFor(() => expect(asked('RegisterTimezone')).toHaveLength(2));
  unmount();
});

test('an app that is closed while it loads another time zone pulls all days anew at its next start', async () => {
  const day = '2026-01-05';
  // This mark would keep the day from being pulled again, so it has to go when the zone changes.
  await markDayAsSyncedForDataset('glucose', day);
  const { unmount } = openApp();
  await act(() => delay(300));
  jest.mocked(getTimeZone).mockReturnValue('Asia/Seoul');
  // Holds the member back for two seconds, so that the loading is still under way when the app is
  // closed.
  standIn().fail({ on: 'GetMe', delayMs: 2000, times: 9 });
  turn('background');
  turn('active');
  await waitFor(() => expect(asked('RegisterTimezone')).toHaveLength(1));
  await act(() => delay(500));
  // Checked well within those two seconds: the mark has to be gone before the loading ends, or a
  // close in between would leave the day with its old data.
  expect(await isDaySyncedForDataset('glucose', day)).toBe(false);
  unmount();
  standIn().heal();
  // Lets the delayed answers run out, so that they do not add to the counts of the next test.
  await act(() => delay(2000));
});

test('another time zone is registered at the next return, and then everything is loaded anew', async () => {
  openApp();
  await waitFor(() => expect(asked('GetMe')).toHaveLength(1));
  await act(() => delay(300));
  // The phone still has the zone of the test before, which is registered already.
  expect(asked('RegisterTimezone')).toHaveLength(0);

  jest.mocked(getTimeZone).mockReturnValue('Europe/Berlin');
  standIn().fail({ on: 'RegisterTimezone', code: 'NOT_FOUND' });
  turn('background');
  turn('active');
  await waitFor(() => expect(asked('RegisterTimezone')).toHaveLength(1));
  await act(() => delay(300));
  // The registration was refused, so nothing is loaded anew yet.
  expect(asked('GetMe')).toHaveLength(1);

  turn('background');
  turn('active');
  await waitFor(() => expect(asked('GetMe')).toHaveLength(2));
  // Index 1 is the second request, the one sent at this return after the first was refused.
  expect(asked('RegisterTimezone')[1]?.variables).toEqual({ timezone: 'Europe/Berlin' });
  // The sync starts only some time after the member was asked for, hence not yet here and with a
  // longer wait below.
  expect(syncDatabaseWithTimeout).not.toHaveBeenCalled();
  await waitFor(() => expect(syncDatabaseWithTimeout).toHaveBeenCalledWith({ forwardsOnly: false }), {
    timeout: 6000,
  });
  await act(() => delay(300));
  // One registration that worked is enough; the loading it starts must not bring on another.
  expect(asked('RegisterTimezone')).toHaveLength(2);

  // The app still has the clock of New York.
  expect(reloadAppAsync).not.toHaveBeenCalled();
  jest.mocked(isAtHome).mockReturnValue(true);
  turn('background');
  turn('active');
  await waitFor(() => expect(reloadAppAsync).toHaveBeenCalledTimes(1));
});
