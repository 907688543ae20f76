/*
 * Tests the hook for ignored glucose against the real local database: which rows a range takes in,
 * how the order is applied, and when the component draws again. Writes are wrapped in act so that
 * the updates they cause are handled inside React's test scope.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { IgnoredGlucoseSchema } from '@/data/dbConfig/IgnoredGlucoseSchema';
import { insert, type Operation, update } from '@/lib/database/operations';

import { useIgnoredGlucoseInRange } from './useIgnoredGlucoseInRange';

const write = (...operations: Operation[]) => act(() => database.write((writer) => writer.batch(operations)));

test('follows the rows of a range; rows written anew with the same content draw nothing', async () => {
  let renders = 0;
  const { rerender, result } = renderHook(
    ({ order }: { order: 'asc' | 'desc' }) => {
      renders += 1;
      return useIgnoredGlucoseInRange(100, 200, order);
    },
    { initialProps: { order: 'asc' } },
  );
  const ids = () => result.current.value?.map(({ id }) => id);
  await waitFor(() => expect(ids()).toEqual([]));
  // Only the start time decides, and both ends count: 200 is in although it ends at 300, while 201
  // is out.
  await write(
    insert(IgnoredGlucoseSchema, { id: 'first', type: 'manual', startTime: 100, endTime: null }),
    insert(IgnoredGlucoseSchema, { id: 'last', type: 'manual', startTime: 200, endTime: 300 }),
    insert(IgnoredGlucoseSchema, { id: 'outside', type: 'manual', startTime: 201, endTime: 300 }),
  );
  await waitFor(() => expect(ids()).toEqual(['first', 'last']));
  const before = renders;
  // The row is written with the type it already has, so the render count must hold through the 50
  // ms wait.
  await write(update(IgnoredGlucoseSchema, { id: 'last' }, { type: 'manual' }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(renders).toBe(before);
  rerender({ order: 'desc' });
  await waitFor(() => expect(ids()).toEqual(['last', 'first']));
});
