/*
 * Records what useRowSteps returns at each render, first without rows and then with 20, to see the
 * count grow and stop.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { delay } from '@/lib/promiseHelper';

import { useRowSteps } from './useRowSteps';

test('draws rows a few at a time also when they come late, and then rests', async () => {
  const drawn: number[] = [];
  const useDrawn = ({ rowCount }: { rowCount: number }) => {
    drawn.push(useRowSteps(rowCount, 8).initialNumToRender);
  };
  const { rerender } = renderHook(useDrawn, { initialProps: { rowCount: 0 } });
  // Leaves time for a step that must not come: without rows the goal is min(0, 8) = 0, which 3
  // already meets.
  await act(() => delay(50));
  expect(new Set(drawn)).toEqual(new Set([3]));
  rerender({ rowCount: 20 });
  await waitFor(() => expect(drawn.at(-1)).toBeGreaterThanOrEqual(8));
  // The goal is now min(20, 8) = 8. Counts of 3 and 6 fall short and 9 reaches it, so no 12
  // follows.
  expect([...new Set(drawn)]).toEqual([3, 6, 9]);
});
