import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import { between, not, oneOf } from '@/lib/database/match';
import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';
import { createMemberMap } from '@/lib/memberStore';

import { getSentLogs } from './sentLogs';

type Times = Partial<Pick<LogsModel, 'endTimestamp' | 'timestamp'>>;
const minuteOf = (time?: number | null) => Math.round((time ?? 0) / MINUTE_MS);

/** A form that has only rounded the times has not changed them. */
export const hasSameTimes = (one: Times, other: Times): boolean =>
  minuteOf(one.timestamp) === minuteOf(other.timestamp) &&
  minuteOf(one.endTimestamp) === minuteOf(other.endTimestamp);

/** Forms know no milliseconds. */
const isOnlyRounded = (time: number, stored: number) => time === stored - (stored % SECOND_MS);

/** The drafts of the meals that were sent at once, by time. A pull may not have brought them yet. */
export const draftsOfSentMeals = createMemberMap<number, string>('draftsOfSentMeals');

interface Owner {
  id?: string;
  /** What a new meal is written from. */
  draft?: string;
}

/** The first moment from the wanted one on that no other log has, and no request without an answer. */
export async function findFreeTime(wanted: number, { id = '', draft }: Owner): Promise<number> {
  const others = await database
    .query(LogsSchema)
    .where({
      id: not(id),
      state: oneOf(['active', 'deleted']),
      timestamp: between(wanted, wanted + SECOND_MS),
    })
    .fetch();
  const taken = new Set([...others, ...(await getSentLogs())].map((log) => log.timestamp));
  const isOfOtherDraft = (time: number) => (draftsOfSentMeals.get(time) ?? draft) !== draft;
  let free = wanted;
  while (taken.has(free) || isOfOtherDraft(free)) free++;
  return free;
}

/**
 * The milliseconds of its time are a log's own mark. It comes back from the backend, so a log whose answer was lost is
 * found by it. Members pick full minutes, on each of their phones: such a log begins some milliseconds later and ends
 * as much later. Only new meals that are built item by item keep the full minute. `stored` is the log as it was. Ask
 * for it in the write block that stores the log.
 */
export async function findOwnTimes(
  { endTimestamp, id, timestamp = 0 }: Partial<LogsModel>,
  stored?: LogsModel,
): Promise<Times & Pick<LogsModel, 'timestamp'>> {
  let own = stored && isOnlyRounded(timestamp, stored.timestamp) ? stored.timestamp : timestamp;
  if (own % MINUTE_MS === 0 && own !== stored?.timestamp) own += Date.now() % SECOND_MS || 1;
  own = await findFreeTime(own, { id });
  if (!endTimestamp) return { timestamp: own };
  // An editor can have rounded only one of the two, and 40 minutes must not become 39.
  const seconds = Math.round((endTimestamp - timestamp) / SECOND_MS);
  return { timestamp: own, endTimestamp: own + seconds * SECOND_MS };
}
