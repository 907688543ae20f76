import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { getMe } from './getMe';
import { MeProvider } from './MeProvider';
import { setRemoteValue } from './setRemoteValue';
import { useMe } from './useMe';
import { onUserValueRefused } from './userValueRefusedEvent';
import { useUserValueStore } from './userValueStore';
import { sendUnsentUserValues, useUserValue } from './useUserValue';

const standIn = withStandIn();

const wrapper = ({ children }: { children: React.ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>{children}</MeProvider>
  </QueryClientProvider>
);

beforeAll(() => doLogin('ann@example.com', 'sample-password'));

test('two quick changes both count, on every screen and in the backend', async () => {
  const open = () =>
    renderHook(() => ({ count: useUserValue('glucose_game', 0), me: useMe().me }), { wrapper });
  const { result } = open();
  const other = open().result;
  await waitFor(() => expect(result.current.me).not.toBeNull());
  // Both changes come from the same render. The second still counts from 1, because the setter
  // reads the local store and not the rendered value: 0 becomes 1, then 2.
  act(() => {
    const [, setCount] = result.current.count;
    setCount((count) => count + 1);
    setCount((count) => count + 1);
  });
  // Needs no wait: the other screen reads the same local store, which was written at once.
  expect(other.current.count[0]).toBe(2);
  await waitFor(() => expect(result.current.me?.userValues).toMatchObject({ glucose_game: 2 }));
});

test('a refused setting goes back and says why, where its screen asks for that, and is never called saved', async () => {
  const onStored = jest.fn();
  const options = { onStored, showToastOnRemoteError: true, resetLocalOnRemoteError: true };
  const { result } = renderHook(() => useUserValue('email_preference', { informer: true }, options), {
    wrapper,
  });
  const reasons: unknown[] = [];
  onUserValueRefused((reason) => reasons.push(reason));
  standIn().fail({ on: 'SetUserValue', code: 'Confirm your address first' });
  act(() => result.current[1]({ informer: false }));
  expect(result.current[0]).toEqual({ informer: false });
  await waitFor(() => expect(reasons).toEqual(['Confirm your address first']));
  // The local value was cleared, so the setting shows what lies beneath it again.
  expect(result.current[0]).toEqual({ informer: true });
  expect(onStored).not.toHaveBeenCalled();
  // The failure was set up for one write, so this one goes through and onStored is called for it
  // alone.
  act(() => result.current[1]({ informer: true }));
  await waitFor(() => expect(onStored).toHaveBeenCalledWith({ informer: true }));
});

test('a setting that was saved shows, though its answer was lost', async () => {
  const options = { resetLocalOnRemoteError: true };
  const { result } = renderHook(() => useUserValue('email_preference', { informer: true }, options), {
    wrapper,
  });
  // The backend does the work but its answer never arrives, so only a reading can tell that the
  // value was saved.
  standIn().fail({ on: 'SetUserValue', afterWork: true, offline: true });
  act(() => result.current[1]({ informer: false }));
  // Once the local value is gone, what shows next comes from the member that was read, which
  // proves that the backend has it.
  await waitFor(() => expect(useUserValueStore.getState().values).not.toHaveProperty('email_preference'));
  await waitFor(() => expect(result.current[0]).toEqual({ informer: false }));
});

test('the member loaded anew with the same answer draws no screen again', async () => {
  let renders = 0;
  const { result } = renderHook(
    () => {
      renders++;
      return { me: useMe(), value: useUserValue('email_preference', { informer: true }) };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.me.me).not.toBeNull());
  // One reading goes ahead of the count, so that draws belonging to the first load are not blamed
  // on the later ones.
  await act(() => result.current.me.refetchMe());
  const before = renders;
  for (let time = 0; time < 10; time++) await act(() => result.current.me.refetchMe());
  expect(renders).toBe(before);
});

test('a part that is changed before the member is known leaves the other parts as they are', async () => {
  await setRemoteValue('email_preference', { informer: false, weekly_report: false });
  // Forgets the member, and the delay below keeps them unknown while the setter is called. It then
  // has to wait for the stored parts: on the fallback the change would give weekly_report true, on
  // the stored value it stays false.
  queryClient.clear();
  standIn().fail({ on: 'GetMe', delayMs: 100 });
  const all = { informer: true, weekly_report: true };
  const { result } = renderHook(() => useUserValue('email_preference', all), { wrapper });
  act(() => result.current[1]((current) => ({ ...current, informer: true })));
  await waitFor(() => expect(result.current[0]).toEqual({ informer: true, weekly_report: false }));
});

test('a change of one part keeps what another phone has changed since the last one here', async () => {
  const all = { informer: true, weekly_report: true };
  const { result } = renderHook(() => ({ value: useUserValue('email_preference', all), me: useMe() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.me.me).not.toBeNull());
  act(() => result.current.value[1]({ informer: false, weekly_report: true }));
  const storedHere = { email_preference: { informer: false, weekly_report: true } };
  // By now the backend has the value, so the local copy may be let go. Had it stayed, it would
  // hide the other phone's change.
  await waitFor(() => expect(result.current.me.me?.userValues).toMatchObject(storedHere));

  // Plays the other phone, as it writes to the backend without touching the local store.
  await setRemoteValue('email_preference', { informer: false, weekly_report: false });
  await act(() => result.current.me.refetchMe());
  await waitFor(() => expect(result.current.value[0]).toEqual({ informer: false, weekly_report: false }));
  // Starts from the other phone's value. From the last one set here, weekly_report would come back
  // as true.
  act(() => result.current.value[1]((current) => ({ ...current, informer: true })));
  expect(result.current.value[0]).toEqual({ informer: true, weekly_report: false });
});

test('before a sign-out, settings that are on their way or were lost reach the backend', async () => {
  const { result } = renderHook(
    () => [useUserValue('glucose_game', 0), useUserValue('nps_state', 0)] as const,
    {
      wrapper,
    },
  );
  const readStored = async () => (await getMe()).me?.userValues;
  // Nobody could tell for as long as it was tried.
  standIn().fail({ on: 'SetUserValue', offline: true });
  // With the readings failing as well, the check after the write cannot settle whether 5 was
  // saved, and it stays unsent as lost.
  standIn().fail({ on: 'GetMe', offline: true, times: 99 });
  act(() => result.current[0][1](5));
  await delay(3500);
  standIn().heal();
  // The 2 was stored by the first test, which shows that the 5 has not arrived yet.
  expect(await readStored()).toMatchObject({ glucose_game: 2 });
  // Holds the write of 6 back, so that it is still on its way when the unsent values are sent,
  // next to the 5 that was lost.
  standIn().fail({ on: 'SetUserValue', delayMs: 300 });
  act(() => result.current[1][1](6));
  expect(await sendUnsentUserValues()).toBe(true);
  expect(await readStored()).toMatchObject({ glucose_game: 5, nps_state: 6 });

  // A gateway error is no refusal by the backend, so the value stays unsent and the result is
  // false.
  standIn().fail({ on: 'SetUserValue', status: 502, times: 99 });
  act(() => result.current[0][1](3));
  expect(await sendUnsentUserValues()).toBe(false);
});

test('a sign-out leaves what another phone has set since a reading showed that a lost write had worked', async () => {
  const { result } = renderHook(() => ({ value: useUserValue('nps_state', 0), me: useMe() }), { wrapper });
  await waitFor(() => expect(result.current.me.me).not.toBeNull());
  standIn().fail({ on: 'SetUserValue', afterWork: true, offline: true });
  standIn().fail({ on: 'GetMe', offline: true, times: 99 });
  act(() => result.current.value[1](11));
  await act(() => delay(3500));
  standIn().heal();
  // This reading shows the 11, which takes it off the unsent values. Without that, the sign-out
  // would send 11 again over the 12 set next.
  await act(() => result.current.me.refetchMe());
  await setRemoteValue('nps_state', 12);
  await act(() => result.current.me.refetchMe());
  await waitFor(() => expect(result.current.value[0]).toBe(12));
  expect(await sendUnsentUserValues()).toBe(true);
  expect((await getMe()).me.userValues).toMatchObject({ nps_state: 12 });
});

test('a setting that has gone back before her eyes is not sent at the sign-out', async () => {
  const { result } = renderHook(
    () => useUserValue('email_preference', {}, { resetLocalOnRemoteError: true }),
    { wrapper },
  );
  standIn().fail({ on: 'SetUserValue', offline: true });
  standIn().fail({ on: 'GetMe', offline: true, times: 99 });
  act(() => result.current[1]({ unwanted: true }));
  // Gets more time than the second waitFor allows by default, since the value goes back only when
  // the write has been given up.
  await waitFor(() => expect(result.current[0]).not.toHaveProperty('unwanted'), { timeout: 4500 });
  standIn().heal();
  // True because nothing is left to send: going back on the screen also removed the value from the
  // unsent ones.
  expect(await sendUnsentUserValues()).toBe(true);
  expect((await getMe()).me.userValues).not.toMatchObject({ email_preference: { unwanted: true } });
});

test('a setting that fails during the sign-out keeps the member from leaving without a word', async () => {
  const { result } = renderHook(
    () => useUserValue('email_preference', {}, { resetLocalOnRemoteError: true }),
    { wrapper },
  );
  standIn().fail({ on: 'SetUserValue', status: 502, times: 99 });
  act(() => result.current[1]({ lost: true }));
  // The value is sent once more and fails again, so the answer is false. It has also gone back on
  // the screen and is therefore dropped, which is why the next call gives true without storing it.
  expect(await sendUnsentUserValues()).toBe(false);
  standIn().heal();
  expect(await sendUnsentUserValues()).toBe(true);
  expect((await getMe()).me.userValues).not.toMatchObject({ email_preference: { lost: true } });
});
