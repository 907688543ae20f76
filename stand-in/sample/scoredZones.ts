/*
 * Lays zones over the logs, scores each one from the readings in its range and appends deleted
 * entries for zones that no longer exist. The time of the last update follows from `now` and the
 * diary, so nothing has to be stored when a score falls due.
 */
import type { Diary, World } from '../world';
import { between } from './between';
import { DAY_MS, HOUR_MS } from './calendar';
import type { Reading } from './glucoseCurve';
import { layZones, zoneIdOf, type ZoneRange, ZONE_TYPES } from './layZones';
import { isMeal, type LogRecord } from './logRecord';
import { LATE_READINGS_MS, scoreZone } from './scoreZone';

export type ScoredZone = ReturnType<typeof scoredZones>[number];

/** The member's zones with their scores, among them those that have lost their log: the app has to hear of that. */
export function scoredZones(logs: LogRecord[], readings: Reading[], world: World, diary: Diary, now: number) {
  // The new scoring was tried on single days.
  const versionAt = (time: number) => (Math.floor((world.written.begun - time) / DAY_MS) % 5 === 2 ? 2 : 1);
  /** When the app last changed something in or near a range. */
  const lastChange = ([start, end]: ZoneRange['range']) =>
    Math.max(
      0,
      ...diary.changes
        .filter(({ time, at }) => at <= now && time > start - 2 * HOUR_MS && time < end + 2 * HOUR_MS)
        .map(({ at }) => at),
    );

  const active = layZones(logs).map((zone) => {
    const [start] = zone.range;
    // An end kept in the diary wins over the computed one, and the readings are then cut to this
    // range.
    const range: ZoneRange['range'] = [start, diary.zoneEnds[zone.pubId] ?? zone.range[1]];
    const stats = scoreZone({ ...zone, range }, between(readings, ...range), versionAt(start), now);
    const waits = zone.logs.some(isMeal) && !stats.score;
    // The end of the range counts as an update, and for a meal without a score so does the end of
    // the wait for late readings. Moments still to come are left out.
    const milestones = [range[1], waits ? range[1] + LATE_READINGS_MS : 0].filter((time) => time <= now);
    const created = zone.logs.map(({ createdAt }) => createdAt);
    const updatedAt = Math.max(...created, ...milestones, lastChange(range));
    return { ...zone, id: zone.pubId, state: 'active', range, stats, updatedAt };
  });

  const known = new Set(active.map(({ pubId }) => pubId));
  // Only logs changed after their creation can have lost a zone that was once reported.
  const gone = Object.values(diary.logs).filter(
    (log) => ZONE_TYPES.has(log.type) && log.updatedAt > log.createdAt && !known.has(zoneIdOf(log)),
  );
  return [
    ...active,
    ...gone.map((log) => {
      const range: ZoneRange['range'] = [log.timestamp, log.timestamp + 2 * HOUR_MS];
      const [id, stats] = [zoneIdOf(log), null];
      return { id, pubId: id, state: 'deleted', range, stats, logs: [], updatedAt: log.updatedAt };
    }),
  ];
}
