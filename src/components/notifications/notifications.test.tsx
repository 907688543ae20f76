import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus, Text } from 'react-native';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { queryClient } from '@/data/backend/queryClient';
import { registerPushToken, unregisterCurrentToken } from '@/data/notifications/pushToken';
import { ACTIVE_PROGRAM_QUERY_KEY } from '@/data/programs/useActiveProgram';
import { forgetMember } from '@/data/session/forgetMember';
import { useSession } from '@/data/session/useSession';
import { syncAfterAddingOrUpdatingLogs } from '@/data/sync-starts/syncAfterAddingOrUpdatingLogs';
import { getMe, type Me } from '@/data/user/getMe';
import { MeContext } from '@/data/user/useMe';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { Storage } from '@/lib/auth/Storage';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { delay } from '@/lib/promiseHelper';
import { openUrl } from '@/platform/openUrl';
import { notificationsOfTest } from '@test/notifications';
import { withStandIn } from '@test/withStandIn';

import { useNotificationControls } from './NotificationContext';
import { NotificationsManager } from './NotificationsManager';
import { StandardNotificationsHandler } from './StandardNotificationsHandler';

// Replaced so that the last test can count the calls without a real sync being run.
jest.mock('@/data/sync-starts/syncAfterAddingOrUpdatingLogs', () => ({
  syncAfterAddingOrUpdatingLogs: jest.fn(async () => {}),
}));
// Every link counts as openable here, so the number of `openUrl` calls tells how many taps were
// let through to their link.
jest.mock('@/platform/openUrl', () => ({ canOpenUrl: async () => true, openUrl: jest.fn(async () => {}) }));

const standIn = withStandIn();
/**
 * Text keys come back in the order they were added, which is why a test can compare the whole list
 * with the older token first.
 */
const tokens = () => Object.keys(standIn().world.written.pushTokens);
/**
 * Counts what was asked, not what succeeded: a refused registration raises the number while
 * `tokens()` stays as it was.
 */
const countOf = (operation: string) => standIn().requests.filter(({ name }) => name === operation).length;
const registrations = () => countOf('RegisterNotificationsToken');
const removals = () => countOf('RemoveNotificationToken');

/** Gives the function that leaves the app or comes back to it. */
function followAppState() {
  // The spy still subscribes for real and remembers the listeners. It has to be set before the
  // render, as a listener added earlier would not be among its calls.
  const listen = jest.spyOn(AppState, 'addEventListener');
  return (state: AppStateStatus) => act(() => listen.mock.calls.forEach(([, listener]) => listener(state)));
}

/**
 * Rendering again with another `me` stands for a sign-in or a sign-out as far as the components
 * can tell from the context.
 */
const app = (me: Me | null, screens: ReactNode = null) => (
  <MeContext
    value={{ me, backendError: null, clearBackendError() {}, refetchMe: async () => {}, isFetched: true }}>
    <NotificationsManager>{screens}</NotificationsManager>
  </MeContext>
);

test('a phone is registered once a member is there, anew with a new token, and no more after the removal', async () => {
  const view = render(app(null));
  // Without the wait, a count of 0 would only show that no request had been made yet.
  await act(() => delay(50));
  expect(registrations()).toBe(0);

  await signInWithPassword('ann@example.com', 'sample-password');
  const { me } = await getMe();
  // The refusal meets the first registration only. The member leaving and coming back below brings
  // the second one, which gets through.
  standIn().fail({ on: 'RegisterNotificationsToken', code: 'REFUSED' });
  view.rerender(app(me));
  await waitFor(() => expect(registrations()).toBe(1));
  expect(tokens()).toEqual([]);

  view.rerender(app(null));
  view.rerender(app(me));
  await waitFor(() => expect(tokens()).toEqual(['token-of-test']));
  await act(() => delay(50));
  act(() => notificationsOfTest.renewToken('new-token'));
  await waitFor(() => expect(tokens()).toEqual(['token-of-test', 'new-token']));

  // The answer is held back for 300 ms, so the removal below starts while this registration is
  // still under way.
  standIn().fail({ on: 'RegisterNotificationsToken', delayMs: 300 });
  void registerPushToken();
  screen.unmount(); // as a sign-out does first
  await unregisterCurrentToken();
  act(() => notificationsOfTest.renewToken('late-token'));
  // Outlasts the 300 ms, so a registration that ended after the removal would show up as
  // 'token-of-test' in the list. 'late-token' is missing as well, because nobody listens after the
  // unmount.
  await act(() => delay(400));
  expect(tokens()).toEqual(['new-token']);
});

test('a phone that could not be registered is registered at the next return to the app', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { me } = await getMe();
  const turn = followAppState();
  // Returns the count from before the refused request, so the test does not depend on how many
  // registrations came earlier.
  const refuseOnce = () => {
    standIn().fail({ on: 'RegisterNotificationsToken', code: 'REFUSED' });
    return registrations();
  };
  notificationsOfTest.token = 'first-of-phone';
  const before = refuseOnce();
  render(app(me));
  await waitFor(() => expect(registrations()).toBe(before + 1));
  // Shows that the refused token is not simply tried again within this time; the turn to the
  // background and back is what brings it through.
  await act(() => delay(50));
  expect(tokens()).not.toContain('first-of-phone');
  turn('background');
  turn('active');
  await waitFor(() => expect(tokens()).toContain('first-of-phone'));
  await act(() => delay(50));

  refuseOnce();
  notificationsOfTest.token = 'second-of-phone';
  act(() => notificationsOfTest.renewToken('second-of-phone'));
  await waitFor(() => expect(tokens()).toContain('second-of-phone'));
});

// Ann's address outlives her sign-out because the phone is offline. While that lasts, Ben's
// sign-in must not take the address over; the first return to the app with a connection replaces
// it by 'address-of-ann-next', and that one is kept.
test('after a sign-out that nobody hears of, the phone gives its address up before anybody else uses it', async () => {
  const turn = followAppState();
  const comeBack = () => {
    turn('background');
    turn('active');
    return act(() => delay(50));
  };
  const signInAs = async (email: string) => {
    await signInWithPassword(email, 'sample-password');
    return (await getMe()).me;
  };
  notificationsOfTest.token = 'address-of-ann';
  const ann = await signInAs('ann@example.com');
  const view = render(app(ann));
  await waitFor(() => expect(tokens()).toContain('address-of-ann'));

  // Puts only the phone's notifications offline. Ben's sign-in below still gets its answers.
  notificationsOfTest.isOffline = true;
  const onError = jest.fn();
  await forgetMember({ keepsUnsent: true, onError });
  expect(onError.mock.calls).toEqual([]);
  view.unmount();
  const { rerender } = render(app(null));
  await act(() => delay(50));
  rerender(app(await signInAs('ben@example.com')));
  await comeBack();
  expect(notificationsOfTest.token).toBe('address-of-ann');
  // The backend still holds the address under Ann's id, so nothing was registered for Ben with it.
  expect(standIn().world.written.pushTokens['address-of-ann']).toBe(ann?.id);

  notificationsOfTest.isOffline = false;
  await comeBack();
  await waitFor(() => expect(tokens()).toContain('address-of-ann-next'));
  // One more return shows that the address is given up once and not at each return.
  await comeBack();
  expect(notificationsOfTest.token).toBe('address-of-ann-next');
});

test('a removal that waits for too long takes nothing from the next member', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  notificationsOfTest.token = 'address-of-phone';
  standIn().fail({ on: 'RegisterNotificationsToken', delayMs: 300 });
  void registerPushToken();
  const askedBefore = removals();
  // Not awaited here: the removal has to be waiting for the slow registration while the session
  // changes from Ann to Ben.
  const removal = unregisterCurrentToken();
  await Storage.forget();
  await signInWithPassword('ben@example.com', 'sample-password');
  const registration = registerPushToken();
  await removal;
  expect(await registration).toBe(true);
  expect(tokens()).toContain('address-of-phone');
  // The waiting removal ended without sending a request, which would by then have been made in
  // Ben's session.
  expect(removals()).toBe(askedBefore);
});

test('who allows notifications in the settings has done the set-up task for them', async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  const { me } = await getMe();
  const Settings = () => <Text onPress={useNotificationControls().request}>Allow</Text>;
  render(
    <QueryClientProvider client={queryClient}>
      <FeatureFlagsContextProvider>{app(me, <Settings />)}</FeatureFlagsContextProvider>
    </QueryClientProvider>,
  );
  const changes = () =>
    standIn().requests.flatMap(({ name, variables }) =>
      name === 'UpdateOnboardingTaskStatus' ? [variables] : [],
    );
  fireEvent.press(await screen.findByText('Allow'));
  await waitFor(() => expect(changes()).toHaveLength(1));
  // Leaves time for a second update. The comparison below also checks the length of the list, so a
  // repeated one would fail it.
  await act(() => delay(300));
  expect(changes()).toMatchObject([{ taskType: 'ENABLE_NOTIFICATIONS', status: 'COMPLETED' }]);
});

test('a tap opens its link once, a message of the care team not; data messages work for members only', async () => {
  useSession.setState({ loggedIn: false });
  render(<StandardNotificationsHandler />);
  const message = (id: string, data: Record<string, string>) => ({ id, isPush: true, data });
  const link = message('1', { url: 'https://example.com/labs' });
  notificationsOfTest.tap(link);
  notificationsOfTest.tap(link);
  // Has a link too, but the conversation id keeps it from being opened, and without a session no
  // conversation opens either.
  notificationsOfTest.tap(message('2', { url: 'https://example.com', conversationId: 'c' }));
  await waitFor(() => expect(openUrl).toHaveBeenCalledTimes(1));

  const change = message('3', { health_log_updated: '1' });
  const program = message('4', { program_updated: '1' });
  const isProgramStale = () => queryClient.getQueryState(ACTIVE_PROGRAM_QUERY_KEY)?.isInvalidated;
  // Puts an entry into the cache, since a query without one has no state and could be neither
  // stale nor fresh.
  queryClient.setQueryData(ACTIVE_PROGRAM_QUERY_KEY, null);
  for (const data of [change, program]) notificationsOfTest.arrive(data);
  expect(syncAfterAddingOrUpdatingLogs).not.toHaveBeenCalled();
  expect(useAssistantStore.getState().isModalVisible).toBe(false);

  useSession.setState({ loggedIn: true });
  // The same message as before the sign-in, with the same id: having been ignored once does not
  // use it up.
  notificationsOfTest.arrive(change);
  expect(syncAfterAddingOrUpdatingLogs).toHaveBeenCalledTimes(1);
  expect(isProgramStale()).toBe(false);
  notificationsOfTest.arrive(program);
  expect(isProgramStale()).toBe(true);
  notificationsOfTest.tap(message('5', { conversationId: 'c' }));
  expect(useAssistantStore.getState().targetConversationId).toBe('c');
});
