import type { Asker } from './backend';
import { HOUR_MS } from './sample/calendar';
import { describedFoods } from './sample/describedFoods';
import { exerciseIcon } from './sample/exerciseIcon';
import { createLogRecord, isMeal, type LogRecord } from './sample/logRecord';
import { mealEffect } from './sample/mealEffect';
import type { HealthLogPayload, HealthLogType } from './types';

/** A payload comes as the app has written it. */
type Changes = Omit<Partial<LogRecord>, 'payload'> & { payload?: unknown };
type Content = Changes & { type: HealthLogType; timestamp: number };

/** What the backend adds to a payload by itself. */
function completePayload({ type, title, payload }: Content, stored?: HealthLogPayload | null) {
  const sent: HealthLogPayload | null = typeof payload === 'object' ? payload : null;
  if (type === 'EXERCISE') return { icon: exerciseIcon(title ?? ''), ...sent };
  if (type === 'WATER_INTAKE') return { ...sent, source: stored?.source ?? 'tidera' };
  return sent;
}

function save({ member, world, now }: Asker, log: LogRecord, times: number[]) {
  world.change(() => {
    const { logs, changes } = world.diary(member.id);
    logs[log.pubId] = log;
    const moments = [now(), ...(log.analysis ? [log.analysis.doneAt] : [])];
    changes.push(...times.flatMap((time) => moments.map((at) => ({ time, at }))));
  });
  return log;
}

/** Adds a log. `fill` gives what needs its id. */
export function createLog(asker: Asker, content: Content, fill?: (pubId: string) => Partial<LogRecord>) {
  const { member, world, now } = asker;
  const diary = world.diary(member.id);
  const pubId = `log-${Object.keys(diary.logs).length + 1}`;
  const payload = completePayload(content);
  const log = createLogRecord({
    userId: member.id,
    createdAt: now(),
    ...content,
    payload,
    pubId,
    ...fill?.(pubId),
  });

  // Readings that the app has already do not change any more: a meal entered late acts from now on, or no longer.
  if (isMeal(log) && now() - log.timestamp < 2 * HOUR_MS) {
    const { foods } = log.analysis ?? log;
    const eaten = foods.length ? foods : describedFoods(log.title ?? '', pubId);
    const effect = mealEffect(Math.max(log.timestamp, now()), { foods: eaten });
    world.change(() => diary.meals.push(effect));
  }
  return save(asker, log, [log.timestamp]);
}

/** Null clears a field, one that is left out stays. */
export function changeLog(asker: Asker, pubId: string, changes: Changes) {
  const log = asker
    .history()
    .logs()
    .find((stored) => stored.pubId === pubId);
  if (!log) throw new Error(`No log ${pubId}`);
  const now = asker.now();
  const payload =
    changes.payload === undefined ? log.payload : completePayload({ ...log, ...changes }, log.payload);
  const changed = { ...log, ...changes, payload, updatedAt: now };
  if (changed.timestamp !== log.timestamp) changed.placedAt = now;
  return save(asker, changed, [log.timestamp, changed.timestamp]);
}

/** True when the log is deleted, also when it was before. */
export function deleteLog(asker: Asker, pubId: string): boolean {
  const log = asker
    .history()
    .logs()
    .find((stored) => stored.pubId === pubId);
  if (log?.state === 'active') changeLog(asker, pubId, { state: 'deleted' });
  return !!log;
}
