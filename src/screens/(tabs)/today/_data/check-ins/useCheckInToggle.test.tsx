import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { setNow } from '@/data/selected-day/useUpdatedNow';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { alert } from '@/platform/alert';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useCheckInToggle } from './useCheckInToggle';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const now = new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now: () => Date.now() });
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/**
 * Reads the check-in and its answers as the app's queries give them. The date is fixed, so the
 * hook stays on the 18th even when the clock goes on to the 19th.
 */
function useWater() {
  const { checkIns } = useCheckInsDataForProgramsSupportedTypes('2025-06-18');
  const { data: responses } = useCheckInResponsesForClientDate('2025-06-18');
  const checkIn = checkIns.find(({ checkInId }) => checkInId === 'water');
  return { checkIn, answers: responses.filter(({ checkInId }) => checkInId === 'water').length };
}

/**
 * Waits for the water check-in before the row is made, because the toggle needs one. The two hooks
 * are rendered apart, so new data in day does not render the row; the tests call row.rerender to
 * hand it the fresh check-in.
 */
async function openRow() {
  const day = renderHook(useWater, { wrapper }).result;
  await waitFor(() => expect(day.current.checkIn).toBeDefined());
  const events: string[] = [];
  const row = renderHook(
    () =>
      useCheckInToggle({
        checkIn: day.current.checkIn!,
        name: 'water check-in',
        onTicked: () => events.push('ticked'),
        onUnticked: () => events.push('unticked'),
      }),
    { wrapper },
  );
  return { day, events, row };
}
/** What the backend has. */
const stored = () =>
  Object.values(standIn().world.written.diaries)
    .flatMap(({ checkInAnswers }) => Object.values(checkInAnswers))
    .filter((answer) => answer?.checkIn.id === 'water').length;

// The clock is set before signing in, so that what follows happens at noon on the 18th. The alert
// mock is cleared, or calls from an earlier test would count.
beforeEach(async () => {
  jest.mocked(alert).mockClear();
  atTime(now);
  setNow(now);
  await signInWithPassword('ann@example.com', 'sample-password');
});

test('quick touches end in the last wish, with one answer at the most', async () => {
  const { day, events, row } = await openRow();
  // Three touches go on, off and on, so the last wish is a tick. Each has an act of its own, so
  // the next one sees the state that the one before left.
  for (let touch = 0; touch < 3; touch++) act(() => row.result.current.toggle());
  expect(row.result.current.isDone).toBe(true);
  await waitFor(() => expect(day.current).toMatchObject({ checkIn: { isComplete: true }, answers: 1 }));
  expect(stored()).toBe(1);

  row.rerender({});
  act(() => row.result.current.toggle());
  await waitFor(() => expect(day.current).toMatchObject({ checkIn: { isComplete: false }, answers: 0 }));
  // The last event alone is checked, as the quick touches before it do not settle how many events
  // were reported.
  await waitFor(() => expect(events.at(-1)).toBe('unticked'));
  expect(stored()).toBe(0);
});

test('a tick that the backend refuses goes away, and the member is told', async () => {
  const { events, row } = await openRow();
  // This failure is set after the row is open, so it meets the request of the tick.
  standIn().fail({ on: 'CheckInCreateResponseV2', status: 502 });
  act(() => row.result.current.toggle());
  // The row shows the tick before the backend has replied, and takes it back once the refusal
  // arrives.
  expect(row.result.current.isDone).toBe(true);
  await waitFor(() => expect(row.result.current.isDone).toBe(false));
  expect(alert).toHaveBeenCalledWith('Error', 'Failed to save water check-in. Please try again.');
  // A refused tick reports nothing, so callers that count ticks in onTicked are not misled.
  expect(events).toEqual([]);
});

test('a list that stays open over midnight keeps its check-ins, and a tick counts for their day', async () => {
  const { day, events, row } = await openRow();
  // One minute past midnight on the 19th. The tick must still appear among the answers of the
  // 18th, which is the day that useWater reads.
  atTime('2025-06-19T00:01');
  act(() => row.result.current.toggle());
  await waitFor(() => expect(day.current).toMatchObject({ checkIn: { isComplete: true }, answers: 1 }));
  row.rerender({});
  act(() => row.result.current.toggle());
  await waitFor(() => expect(day.current).toMatchObject({ checkIn: { isComplete: false }, answers: 0 }));
  await waitFor(() => expect(events).toEqual(['ticked', 'unticked']));
});

test('a tick whose answer is lost stays, and the next touch takes it off', async () => {
  const { day, events, row } = await openRow();
  // The same status as in the refusal test, but with afterWork set, and the outcome is the
  // opposite: the tick is reported, no alert is shown and the day comes out complete.
  standIn().fail({ on: 'CheckInCreateResponseV2', status: 502, afterWork: true });
  act(() => row.result.current.toggle());
  await waitFor(() => expect(events).toEqual(['ticked']));
  expect(alert).not.toHaveBeenCalled();
  await waitFor(() => expect(day.current.checkIn?.isComplete).toBe(true));
  // The row needs the completed check-in from the day before the next touch, which must remove the
  // stored answer and not add a second.
  row.rerender({});
  act(() => row.result.current.toggle());
  await waitFor(() => expect(events).toEqual(['ticked', 'unticked']));
  expect(stored()).toBe(0);
});
