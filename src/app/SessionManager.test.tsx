import '@test/signedOutPhone';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { Alert, Text } from 'react-native';

import { database } from '@/data/dbConfig/database';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { HealthLogType } from '@/data/gql/enums';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { readPresentHabits } from '@/data/habit-targets/readPresentHabits';
import { getPendingForSyncLogs } from '@/data/logs/logQueries';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';
import { syncPendingLogs } from '@/data/logs/syncPendingLogs';
import { useSession } from '@/data/session/useSession';
import { useSignOut } from '@/data/session/useSignOut';
import { doLogin } from '@/data/start-up/doLogin';
import { StartupMachineProvider } from '@/data/start-up/StartupMachineProvider';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import { getAccessToken } from '@/lib/auth/getAccessToken';
import { insert } from '@/lib/database/operations';
import { registerMemberData } from '@/lib/memberData';
import * as network from '@/lib/network/isConnectedToInternet';
import { delay } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { monitoring, silentSender } from '@/platform/monitoring';
import { withStandIn } from '@test/withStandIn';

import { reloadApp } from './reloadApp';
import { SessionManager } from './SessionManager';
import { SignOutGate } from './SignOutGate';

// A real reload would end the run, so it is only counted here, and a test can go on to the next
// sign-in after it.
jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }));
jest.mock('@/constants/environment', () => ({
  ...jest.requireActual('@/constants/environment'),
  TIDERA_ENV: 'beta', // reports are sent from there
}));

// On a phone a name always opens the same store.
jest.mock('@/platform/keyValueStore', () => {
  // Keeps the first store opened under each id. Without it, clearing 'databaseOwner' in a test
  // could empty another store object than the one the code under test reads.
  const { openKeyValueStore: open } = jest.requireActual('@/platform/keyValueStore');
  const stores = new Map();
  // Map.set returns the map, so the get behind it hands out the store that was just added.
  const openOnce = (id: string) => stores.get(id) ?? stores.set(id, open(id)).get(id);
  return { openKeyValueStore: openOnce };
});

/**
 * One second is shorter than the wait of 1100 ms in beforeEach, so the token from that sign-in has
 * run out when a test begins.
 */
const standIn = withStandIn({ accessTokenSeconds: 1 });
const reports: string[] = [];
let monitoringUser: string | undefined;
monitoring.setSender({
  ...silentSender,
  reportError: (message) => void reports.push(message),
  setUser: (id) => void (monitoringUser = id),
});

function Page() {
  const signOut = useSignOut();
  const isSignedOut = useMatchesState('Authorizing');
  // One press calls the sign-out twice in a row, so every test that presses this text also covers
  // a double tap.
  return <Text onPress={() => [signOut(), signOut()]}>{isSignedOut ? 'Welcome' : 'Signed in'}</Text>;
}
/**
 * SessionManager stands beside the gate, not in it, and so stays mounted while the gate replaces
 * the page with its message.
 */
const start = () =>
  render(
    <StartupMachineProvider>
      <SessionManager />
      <SignOutGate>
        <Page />
      </SignOutGate>
    </StartupMachineProvider>,
  );
/**
 * The row is a marker: a count of 1 means that the database was kept, 0 that it was emptied.
 */
const storeRow = () =>
  database.write((writer) => writer.batch([insert(SyncControlSchema, { key: 'a', value: '1' })]));
const countRows = async () => (await database.query(SyncControlSchema).fetch()).length;

beforeEach(async () => {
  await doLogin('ann@example.com', 'sample-password');
  await storeRow();
  await delay(1100);
  // Emptied in place, as the sender holds on to this very array, and emptied last, so that nothing
  // reported during the sign-in counts.
  reports.length = 0;
});
afterEach(() => jest.restoreAllMocks());

test('a member stays in while the sign-in service is down', async () => {
  standIn().fail({ on: 'InitiateAuth', status: 503 });
  start();
  // Nothing is expected to change, so there is no text to wait for. The pause gives the
  // confirmation time to fail before the checks.
  await act(() => delay(300));
  expect(useSession.getState().loggedIn).toBe(true);
  expect(await countRows()).toBe(1);
});

test('whoever comes from an earlier version, which noted no owner of the database, keeps it', async () => {
  // Without the note, confirming the stored session keeps the unsent log, while a new sign-in, as
  // Ben's below, drops it.
  openKeyValueStore('databaseOwner').clearAll();
  await createLogAndMarkItAsPending({ type: HealthLogType.Exercise, timestamp: Date.now() });
  start();
  await act(() => delay(300));
  expect((await getPendingForSyncLogs()).length).toBe(1);

  openKeyValueStore('databaseOwner').clearAll();
  await doLogin('ben@example.com', 'sample-password');
  expect((await getPendingForSyncLogs()).length).toBe(0);
});

test('a refused member is signed out, and nothing of theirs stays', async () => {
  standIn().revokeAll();
  start();
  await screen.findByText('Welcome');
  await act(() => delay(300));
  expect(useSession.getState().loggedIn).toBe(false);
  expect(await countRows()).toBe(0);
});

test('what a refused member has logged without a network is sent after their next sign-in', async () => {
  await createLogAndMarkItAsPending({ type: HealthLogType.Exercise, timestamp: Date.now(), title: 'Run' });
  standIn().revokeAll();
  start();
  await screen.findByText('Welcome');
  await act(() => delay(300));
  await doLogin('ann@example.com', 'sample-password');
  await syncPendingLogs();
  const sent = standIn().requests.filter(({ name }) => name === 'CreateLog');
  // toMatchObject also compares the length of an array, so the log has to be sent exactly once,
  // neither lost nor doubled.
  expect(sent).toMatchObject([{ variables: { input: { title: 'Run' } } }]);
});

test('a sign-out ends whatever fails in it, and two of them are one', async () => {
  // One step of the sign-out throws and another, the revoking of the token, takes 6 seconds where
  // 5 are allowed. Both have to be reported, and the member still has to reach the welcome page.
  const forget = jest.fn(() => {
    throw new Error('full');
  });
  registerMemberData('broken', forget);
  standIn().fail({ on: 'RevokeToken', delayMs: 6000 });
  await createLogAndMarkItAsPending({ type: HealthLogType.Exercise, timestamp: Date.now() });
  start();
  fireEvent.press(await screen.findByText('Signed in'));
  // Has to outlast the 5 seconds for which the sign-out waits for RevokeToken. The limit of the
  // whole test is raised for the same reason.
  await screen.findByText('Welcome', {}, { timeout: 10_000 });
  expect(forget).toHaveBeenCalledTimes(1);
  expect(new Set(reports)).toEqual(
    new Set(['useSignOut - broken - full', 'useSignOut - No answer within 5 seconds']),
  );
  expect(AppStorage.getBool('TIDERA_SESSION_KEY')).toBe(false);
  expect(await countRows()).toBe(0);
  const asked = standIn().requests.map(({ name }) => name);
  // The pending log has to go out while the token is still good, so the last revocation comes
  // after it.
  expect(asked.lastIndexOf('RevokeToken')).toBeGreaterThan(asked.indexOf('CreateLog'));
}, 30_000);

test('the screens go first, and the member decides about what cannot be sent', async () => {
  await createLogAndMarkItAsPending({ type: HealthLogType.Exercise, timestamp: Date.now() });
  jest.spyOn(network, 'isConnectedToInternet').mockResolvedValue(false);
  const ask = jest.spyOn(Alert, 'alert').mockReturnValue();
  // Waits for the question, checks that the page is already gone, and presses the button with the
  // given text. The calls are cleared before the press, so that the next answer waits for a new
  // question and the check at the end notices a surplus one.
  const answer = async (choice: string) => {
    await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
    expect(screen.getByText('Signing out')).toBeVisible();
    expect(screen.queryByText('Signed in')).toBeNull();
    const buttons = ask.mock.lastCall?.[2] ?? [];
    ask.mockClear();
    act(() => buttons.find(({ text }) => text === choice)?.onPress?.());
  };
  start();
  fireEvent.press(await screen.findByText('Signed in'));
  await answer('Stay signed in');
  fireEvent.press(await screen.findByText('Signed in'));
  expect((await getPendingForSyncLogs()).length).toBe(1);
  await answer('Sign out anyway');
  await screen.findByText('Welcome');
  expect((await getPendingForSyncLogs()).length).toBe(0);
  expect(ask).not.toHaveBeenCalled();
});

test('a sign-out waits for habits that are being saved, and asks about those that cannot be taken back', async () => {
  // Saving habits needs a valid token, and the one from beforeEach has expired.
  await doLogin('ann@example.com', 'sample-password');
  const exchange = (into: 'sleep_duration' | 'exercise_duration', out: 'step_count' | 'total_fiber') =>
    changeHabits(() => [{ metric: into, target: 1_800_000, priority: 3 }, { metric: out }]);
  const getHabits = async () => (await readPresentHabits()).map(({ metricType }) => metricType);
  const ask = jest.spyOn(Alert, 'alert').mockReturnValue();
  start();
  // The removal fails as often as it is tried, so the exchange stops halfway: one habit was to
  // come in, the other has not gone.
  standIn().fail({ on: 'RemoveTarget', offline: true, times: 99 });
  await expect(exchange('sleep_duration', 'step_count')).rejects.toThrow('Network request failed');
  fireEvent.press(await screen.findByText('Signed in'));
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  // The first button keeps the member signed in, as the page comes back after it.
  act(() => ask.mock.lastCall?.[2]?.[0]?.onPress?.());
  fireEvent.press(await screen.findByText('Signed in'));
  // The connection returns while the second sign-out is under way. It can then finish without
  // another answer, and step_count is still among the habits at the next sign-in.
  standIn().heal();
  await screen.findByText('Welcome');
  await doLogin('ann@example.com', 'sample-password');
  expect(await getHabits()).toEqual(expect.arrayContaining(['step_count']));
});

test('a member whose sign-in cannot be renewed while the app is open is signed out', async () => {
  start();
  // Lets the confirmation at the start finish, so that the sign-out below can only come from the
  // refused renewal.
  await act(() => delay(300));
  await doLogin('ann@example.com', 'sample-password'); // its token expires within a second
  standIn().revokeAll();
  await delay(1100);
  await expect(getAccessToken()).rejects.toThrow('revoked');
  await screen.findByText('Welcome');
  expect([useSession.getState().loggedIn, monitoringUser]).toEqual([false, undefined]);
});

test('a reset of the app leaves what was not sent, for the next sign-in of its owner only', async () => {
  const countPending = async () => (await getPendingForSyncLogs()).length;
  await createLogAndMarkItAsPending({ type: HealthLogType.Exercise, timestamp: Date.now() });
  await reloadApp();
  // The marker row is gone but the log remains. Ann's sign-in keeps it, and after a second reset
  // Ben's sign-in removes it.
  expect([await countRows(), await countPending()]).toEqual([0, 1]);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  await doLogin('ann@example.com', 'sample-password');
  expect(await countPending()).toBe(1);
  await reloadApp();
  await doLogin('ben@example.com', 'sample-password');
  expect(await countPending()).toBe(0);
});
