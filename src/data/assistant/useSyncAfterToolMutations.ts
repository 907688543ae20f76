import { startOfDay } from 'date-fns/startOfDay';
import { useEffect, useRef } from 'react';

import { syncAfterAddingOrUpdatingLogs } from '@/data/logs/syncAfterAddingOrUpdatingLogs';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';

import { type ChatMessage, getToolResult, isRecord, isToolPart } from './chatMessage';
import { HEALTH_LOG_TOOL_NAMES } from './toolNames';

const DELAY_MS = 500;
/** By then the service has logged what the member has asked for and not waited for. */
const LEFT_ALONE_MS = 15 * SECOND_MS;

// It goes on when the member leaves the chat.
const syncLater = (days: Date[], delay: number) =>
  setTimeout(() => syncInBackground('logs', syncAfterAddingOrUpdatingLogs(days)), delay);

const isInstant = (value: unknown): value is string | number =>
  (typeof value === 'number' || typeof value === 'string') && !Number.isNaN(new Date(value).getTime());

/** The days of the logs that the assistant wrote and that `known` does not name yet. */
function collectDays(messages: ChatMessage[], known: Set<string>): Date[] {
  const days: Date[] = [];
  for (const part of messages.flatMap(({ parts }) => parts)) {
    if (!isToolPart(part) || !HEALTH_LOG_TOOL_NAMES.has(part.type)) continue;
    const data = getToolResult(part)?.data;
    if (!isRecord(data) || typeof data.logId !== 'string' || !data.logId) continue;
    // The member can have one log changed several times, by a call each.
    const key = `${part.type}:${data.logId}:${part.toolCallId}`;
    if (known.has(key)) continue;
    known.add(key);
    days.push(startOfDay(isInstant(data.timestamp) ? data.timestamp : Date.now()));
  }
  return days;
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
    const days = collectDays(latest.current, synced.current);
    if (!days.length) return;
    logger.debug('[useSyncAfterToolMutations] Syncing after AI guide tool mutations', {
      count: days.length,
    });
    syncLater(days, DELAY_MS);
  }, [isBusy]);
  useEffect(
    () => () => {
      if (wasBusy.current) syncLater([startOfDay(Date.now())], LEFT_ALONE_MS);
    },
    [],
  );
}
