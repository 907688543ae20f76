import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { syncLogs } from '@/data/logs/syncLogs';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useUpdateZoneEndTime } from './useUpdateZoneEndTime';

jest.mock('@/data/insights/pollForInsights', () => ({ pollForInsights: () => {} }));
jest.mock('@/data/logs/followAnalyses', () => ({ followAnalyses: async () => {} }));

/**
 * Without an offset the string is read as local time, so it is noon in whichever zone the test
 * runs.
 */
const now = new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now: () => now });

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('a zone ends here as it does on the backend, also when the answer to the change was lost', async () => {
  atTime(now);
  await database.write((writer) => writer.reset());
  await signInWithPassword('ann@example.com', 'sample-password');
  await syncLogs();
  const readZone = async () => {
    const [zone] = await database.query(ZonesSchema).sortBy('rangeStart', 'desc').take(1).fetch();
    return zone!;
  };
  const { pubId, rangeEnd } = await readZone();
  // Has to come after the sync and before the change, so that the 502 meets the change alone.
  standIn().fail({ on: 'UpdateZoneEndTime', status: 502, afterWork: true });
  const onSuccess = jest.fn();
  const { result } = renderHook(() => useUpdateZoneEndTime({ onSuccess }), { wrapper });
  act(() => result.current.updateZoneEndTime({ zoneId: pubId, endTime: rangeEnd + 60_000 }));
  // The new end, one minute later, is read from the database and not from the hook's result.
  await waitFor(async () => expect((await readZone()).rangeEnd).toBe(rangeEnd + 60_000), { timeout: 4000 });
  expect(onSuccess).toHaveBeenCalled();
});
