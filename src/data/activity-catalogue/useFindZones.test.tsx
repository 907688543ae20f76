/*
 * Checks against the real database module that the catalogue's hook follows later writes. The hook
 * first settles on an empty list, then a zone is written behind its back, and only its own
 * subscription can make it fetch again.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { insert } from '@/lib/database/operations';

import { useFindZones } from './useFindZones';

test('the catalogue shows zones that arrive after it was opened', async () => {
  const { result } = renderHook(useFindZones, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.zones).toEqual([]);

  // One batch brings the zone and its log together. The log's timestamp 2 lies within the zone's
  // range from 1 to 3.
  await database.write((writer) =>
    writer.batch([
      insert(ZonesSchema, { pubId: 'lunch', state: 'active', rangeStart: 1, rangeEnd: 3 }),
      insert(LogsSchema, { type: 'FOOD', title: 'Pasta', state: 'active', timestamp: 2 }),
    ]),
  );
  await waitFor(() => expect(result.current.zones).toMatchObject([{ id: 'lunch' }]));
});
