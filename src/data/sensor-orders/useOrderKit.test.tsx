/*
 * Plays the ordering of a kit against a test backend that can fail, delay or lose its answers. The
 * hook under test is rendered beside the query for the latest order, since an order counts as
 * finished only once that query shows it. Progress has to survive in two places: in the query
 * client when the sheet unmounts, and in a remembered value when the app ends. Only the first test
 * signs in, and all of them use the same query client.
 */
import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import { useMe } from '@/data/user/useMe';
import { HOUR_MS } from '@/lib/dateHelper/units';
import * as notices from '@/lib/notices';
import { delay } from '@/lib/promiseHelper';
import { rememberedJson } from '@/lib/storage/rememberedValues';
import { withStandIn } from '@test/withStandIn';

import { useGetLatestCGMOrder } from './sensorOrders';
import { useOrderKit } from './useOrderKit';

const standIn = withStandIn();

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>{children}</MeProvider>
  </QueryClientProvider>
);

const onEnd = jest.fn();
/**
 * Order, member and ordering state come from one render, so a test can wait for any of them. The
 * refetch handed over belongs to the same query that is checked as latest.
 */
function useOrdering() {
  const { data, refetch } = useGetLatestCGMOrder();
  return { latest: data, me: useMe().me, ...useOrderKit({ onEnd, refetchOnPurchase: refetch }) };
}
/**
 * Counts the requests sent, including those that failed or lost their answer.
 */
const kits = () => standIn().requests.filter(({ name }) => name === 'CreateAdhocCgmOrder').length;

test('an order stays under way when its sheet is gone, and is never called failed when only its answer was lost', async () => {
  const show = jest.spyOn(notices, 'showNotice').mockImplementation(() => {});
  await act(() => doLogin('ann@example.com', 'sample-password'));
  const first = renderHook(useOrdering, { wrapper });
  await waitFor(() =>
    expect(first.result.current.me && first.result.current.latest?.type).toBe('us_cgm_order'),
  );

  // This failure comes before the backend has done its work, so no kit is ordered and an error is
  // the right word.
  standIn().fail({ on: 'CreateAdhocCgmOrder', offline: true });
  act(() => first.result.current.order());
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' })));
  await waitFor(() => expect(first.result.current.isPending).toBe(false));

  // With afterWork the backend does place the order and only the answer is lost, so the outcome
  // has to be learned from the latest order.
  standIn().fail({ on: 'CreateAdhocCgmOrder', offline: true, afterWork: true, delayMs: 300 });
  // Slows the reading of the latest order, so that the success notice can be seen while the order
  // is still pending.
  standIn().fail({ on: 'GetLatestCGMOrder', delayMs: 200, times: 9 });
  act(() => first.result.current.order());
  first.unmount();
  const { result } = renderHook(useOrdering, { wrapper });
  expect(result.current.isPending).toBe(true);
  // Pressed while the first order is still running, so it must send nothing.
  act(() => result.current.order());
  await waitFor(() => expect(show).toHaveBeenCalledTimes(2));
  expect(show).toHaveBeenLastCalledWith({ text1: 'Successfully placed an order' });
  expect(result.current.isPending).toBe(true);
  await waitFor(() => expect(result.current.isPending).toBe(false));
  expect(result.current.latest?.type).toBe('us_adhoc_cgm_order');
  // Three presses, two requests: the one that failed and the one whose answer was lost.
  expect(kits()).toBe(2);
});

test('an order that was under way when the app ended is awaited at the next start', async () => {
  const show = jest.spyOn(notices, 'showNotice').mockReset();
  // Takes back the kit that the first test ordered, so that the latest order is the us_cgm_order
  // again. The cache still holds the kit until the refetch below.
  standIn().world.change(({ diaries }) => {
    for (const diary of Object.values(diaries)) delete diary.kitOrderedAt;
  });
  const before = renderHook(useOrdering, { wrapper });
  await act(() => queryClient.refetchQueries());
  await waitFor(() => expect(before.result.current.latest?.type).toBe('us_cgm_order'));
  // The app never hears of the end of this one.
  standIn().fail({ on: 'CreateAdhocCgmOrder', delayMs: 3000 });
  const sent = kits();
  act(() => before.result.current.order());
  // The app may only end once the request is out, or there would be no order to wait for.
  await waitFor(() => expect(kits()).toBe(sent + 1));
  before.unmount();
  // Drops the running mutation as the end of the app would, which leaves the remembered value as
  // the only trace of the order.
  queryClient.getMutationCache().clear();

  const { result } = renderHook(useOrdering, { wrapper });
  await waitFor(() => expect(result.current.isPending).toBe(true));
  act(() => result.current.order());
  await waitFor(() => expect(result.current.isPending).toBe(false));
  expect(result.current.latest?.type).toBe('us_adhoc_cgm_order');
  expect(show).toHaveBeenCalledWith({ text1: 'Successfully placed an order' });
  // The press after the restart sent no second order.
  expect(kits()).toBe(sent + 1);
});

test.each([
  ['has come through', null],
  ['never arrived', undefined],
])(
  'an old order that %s keeps the sheet waiting until the latest one is read, and ends without a word',
  async (_, lastOrder) => {
    const show = jest.spyOn(notices, 'showNotice').mockReset();
    const [readOrder, noteOrder] = rememberedJson('kitOrderUnderWay');
    // Written by hand as if the button had been pressed an hour ago, in an earlier run of the app.
    noteOrder({ pressedAt: Date.now() - HOUR_MS, lastOrder });
    standIn().fail({ on: '*', offline: true, times: 99 });
    onEnd.mockClear();
    const { result, unmount } = renderHook(useOrdering, { wrapper });
    // Gives the hook time to fail its reads: without an answer it must neither give up nor call
    // the order finished.
    await act(() => delay(300));
    expect(result.current.isPending).toBe(true);
    standIn().heal();
    await waitFor(() => expect(result.current.isPending).toBe(false));
    // An order this old ends silently, with no notice and no onEnd, but its record is cleared so
    // that the next start does not wait for it again.
    expect([show.mock.calls, onEnd.mock.calls, readOrder()]).toEqual([[], [], null]);
    unmount();
  },
);
