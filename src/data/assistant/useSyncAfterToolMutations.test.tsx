/*
 * Checks that the days synced after a reply include the one a log was moved away from. A log is
 * stored on the phone for June 15, a finished tool call reports it on June 18, and `isBusy` going
 * from true to false starts the work.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';
import { syncDaysAfterWrite } from '@/data/sync-starts/syncDaysAfterWrite';
import { update } from '@/lib/database/operations';

import type { ChatMessage } from './chatMessage';
import { useSyncAfterToolMutations } from './useSyncAfterToolMutations';

jest.mock('@/data/sync-starts/syncDaysAfterWrite');

test('a log that the assistant has moved brings both of its days up to date', async () => {
  const [from, to] = ['2025-06-15T12:00:01', '2025-06-18T12:00'].map((time) => new Date(time).getTime());
  await createLogAndMarkItAsPending({ type: 'EXERCISE', timestamp: from! });
  const [row] = await database.query(LogsSchema).fetch();
  // The tool's output names the log as `run`, so the row on the phone needs that id to be found.
  await database.write((writer) => writer.batch([update(LogsSchema, row!, { pubId: 'run' })]));

  const moved = {
    type: 'tool-updateExerciseLog',
    toolCallId: 'call',
    state: 'output-available',
    input: {},
    output: { success: true, data: { logId: 'run', timestamp: to } },
  };
  const messages = [{ id: 'reply', role: 'assistant', parts: [moved] }] as ChatMessage[];
  const { rerender } = renderHook(
    ({ isBusy }: { isBusy: boolean }) => useSyncAfterToolMutations(messages, isBusy),
    {
      initialProps: { isBusy: true },
    },
  );
  rerender({ isBusy: false });
  // The new time comes from the tool's output and the old one from the row, which still has it.
  // The lookup is asynchronous, hence the wait.
  await waitFor(() => expect(syncDaysAfterWrite).toHaveBeenCalledWith([to, from]));
});
