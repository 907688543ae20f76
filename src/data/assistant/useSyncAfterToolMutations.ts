import { useEffect, useRef } from 'react';

import { syncDaysAfterWrite } from '@/data/logs/syncDaysAfterWrite';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';

import { type ChatMessage, getToolResult, isRecord, isToolPart } from './chatMessage';
import { HEALTH_LOG_TOOL_NAMES } from './toolNames';

/** By then the service has logged what the member has asked for and not waited for. */
const LEFT_ALONE_MS = 15 * SECOND_MS;

const isInstant = (value: unknown): value is string | number =>
  (typeof value === 'number' || typeof value === 'string') && !Number.isNaN(new Date(value).getTime());

/** The times of the logs that the assistant wrote and that `known` does not name yet. */
function collectTimes(messages: ChatMessage[], known: Set<string>): number[] {
  const times: number[] = [];
  for (const part of messages.flatMap(({ parts }) => parts)) {
    if (!isToolPart(part) || !HEALTH_LOG_TOOL_NAMES.has(part.type)) continue;
    const data = getToolResult(part)?.data;
    if (!isRecord(data) || typeof data.logId !== 'string' || !data.logId) continue;
    // The member can have one log changed several times, by a call each.
    const key = `${part.type}:${data.logId}:${part.toolCallId}`;
    if (known.has(key)) continue;
    known.add(key);
    times.push(isInstant(data.timestamp) ? new Date(data.timestamp).getTime() : Date.now());
  }
  return times;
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
    const times = collectTimes(latest.current, synced.current);
    if (!times.length) return;
    logger.debug('[useSyncAfterToolMutations] Syncing after AI guide tool mutations', {
      count: times.length,
    });
    syncDaysAfterWrite(times);
  }, [isBusy]);
  useEffect(
    () => () => {
      if (wasBusy.current) syncDaysAfterWrite([Date.now()], LEFT_ALONE_MS);
    },
    [],
  );
}
