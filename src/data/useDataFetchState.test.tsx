/*
 * Checks useDataFetchState with a live database query: first empty, then with rows, then over a
 * smaller range, and at last failing. Each render notes its state in a list, so that the states in
 * between are tested too, not only the last one.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useMemo } from 'react';

import { Database } from '@/lib/database/Database';
import { between } from '@/lib/database/match';
import { insert } from '@/lib/database/operations';
import { openSqlite } from '@/platform/sqlite';

import { GlucoseSchema } from './dbConfig/GlucoseSchema';
import { useDataFetchState } from './useDataFetchState';

const database = new Database(
  openSqlite('x'),
  { version: 1, tables: [GlucoseSchema], migrations: [] },
  () => {},
);
const reading = (timestamp: number) => insert(GlucoseSchema, { id: String(timestamp), timestamp, value: 90 });

test('shows rows as they are written and keeps the last ones until a new range has loaded', async () => {
  const seen: string[] = [];
  const useReadings = ({ to }: { to: number }) => {
    const readings = useMemo(
      () =>
        database
          .query(GlucoseSchema)
          .where({ timestamp: between(0, to) })
          .observe(),
      [to],
    );
    const state = useDataFetchState(readings, 'Error: ');
    // An empty result joins to '', which thus means loaded without rows and differs from
    // 'loading'.
    seen.push(
      state.isLoading ? 'loading' : (state.error?.message ?? state.value!.map((row) => row.id).join()),
    );
  };
  const { rerender } = renderHook(useReadings, { initialProps: { to: 9 } });
  await waitFor(() => expect(seen.at(-1)).toBe(''));
  await act(() => database.write((writer) => writer.batch([reading(1), reading(8)])));
  await waitFor(() => expect(seen.at(-1)).toBe('1,8'));
  // The reading at 8 lies beyond the new end of 5, so only 1 remains.
  rerender({ to: 5 });
  await waitFor(() => expect(seen.at(-1)).toBe('1'));
  // The second '1,8' is the render that already has the new range but not its first result. A
  // 'loading' in its place would mean that the rows had vanished from the screen.
  expect(seen).toEqual(['loading', '', '1,8', '1,8', '1']);
  // With its table gone the observed query fails, and the message arrives behind the prefix given
  // to the hook. This comes last because the hook stays in its error state.
  await act(() => database.write((writer) => writer.execute([GlucoseSchema], ['drop table glucose'])));
  await waitFor(() => expect(seen.at(-1)).toBe('Error: no such table: glucose'));
});
