import { useEffect, useRef } from 'react';

import { getLogsWithIds } from '@/data/logs/logQueries';
import { syncDaysAfterWrite } from '@/data/sync-starts/syncDaysAfterWrite';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';
import { isRecord } from '@/lib/isRecord';

import { type ChatMessage, getToolResult, isToolPart } from './chatMessage';
import { HEALTH_LOG_TOOL_NAMES } from './toolNames';

/** By then the service has logged what the member has asked for and not waited for. */
const LEFT_ALONE_MS = 15 * SECOND_MS;

const isInstant = (value: unknown): value is string | number =>
  (typeof value === 'number' || typeof value === 'string') && !Number.isNaN(new Date(value).getTime());

/** The logs that the assistant wrote and that `known` does not name yet, with their times. */
function collectWrites(messages: ChatMessage[], known: Set<string>) {
  const writes: { logId: string; time: number }[] = [];
  for (const part of messages.flatMap(({ parts }) => parts)) {
    if (!isToolPart(part) || !HEALTH_LOG_TOOL_NAMES.has(part.type)) continue;
    const data = getToolResult(part)?.data;
    if (!isRecord(data) || typeof data.logId !== 'string' || !data.logId) continue;
    // The member can have one log changed several times, by a call each.
    const key = `${part.type}:${data.logId}:${part.toolCallId}`;
    if (known.has(key)) continue;
    known.add(key);
    const time = isInstant(data.timestamp) ? new Date(data.timestamp).getTime() : Date.now();
    writes.push({ logId: data.logId, time });
  }
  return writes;
}

/** Where the phone still has a log, a day loses it when it was moved or deleted. */
async function syncDaysOf(writes: ReturnType<typeof collectWrites>): Promise<void> {
  const isStillSignedIn = watchSignOut();
  const rows = await getLogsWithIds(writes.map(({ logId }) => logId)).fetch();
  if (isStillSignedIn())
    syncDaysAfterWrite([...writes.map(({ time }) => time), ...rows.map(({ timestamp }) => timestamp)]);
}

/** Brings what the assistant has logged onto the phone, as soon as its reply has ended. */
export function useSyncAfterToolMutations(messages: ChatMessage[], isBusy: boolean): void {
  const latest = useRef(messages);
  const synced = useRef(new Set<string>());
  const wasBusy = useRef(isBusy);
  useEffect(() => {
    latest.current = messages;
  });
  useEffect(() => {
    const hasEnded = wasBusy.current && !isBusy;
    wasBusy.current = isBusy;
    if (!hasEnded) return;
    const writes = collectWrites(latest.current, synced.current);
    if (!writes.length) return;
    logger.debug('[useSyncAfterToolMutations] Syncing after AI guide tool mutations', {
      count: writes.length,
    });
    syncInBackground('logs of the assistant', syncDaysOf(writes));
  }, [isBusy]);
  useEffect(
    () => () => {
      if (wasBusy.current) syncDaysAfterWrite([Date.now()], LEFT_ALONE_MS);
    },
    [],
  );
}
