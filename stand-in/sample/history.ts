/*
 * Answers what is known of a member at a given moment, by joining the planned sample days with
 * what the diary holds. The series build on one another: days give logs and glucose, glucose gives
 * states, and these give anomalies and zones. Each is computed on its first call and then kept.
 * The last answer as a whole is kept as well, until the member, the time or the world's version
 * changes.
 */
import type { World } from '../world';
import { between } from './between';
import { findAnomalies } from './findAnomalies';
import { findExclusions } from './findExclusions';
import { findGlucoseStates } from './findGlucoseStates';
import { type Reading, riseAfter } from './glucoseCurve';
import { analysed, type LogRecord } from './logRecord';
import { SAMPLE_MEMBERS, type SampleMember } from './members';
import { createSampleDays, type SampleDay } from './sampleDays';
import { scoredZones } from './scoredZones';

export type History = ReturnType<ReturnType<typeof createHistory>>;

const once = <T>(make: () => T) => {
  // The value sits in an object so that a result of undefined also counts as made. If `make`
  // throws, nothing is kept and the next call tries again.
  let made: { value: T } | undefined;
  return () => (made ??= { value: make() }).value;
};

/** Where the member's phone has said that it is. */
const readZone = (registered: unknown): string | undefined =>
  typeof registered === 'object' &&
  registered &&
  'timezone' in registered &&
  typeof registered.timezone === 'string'
    ? registered.timezone
    : undefined;

/** Gives all that is known of a member at a moment. It follows from the same days, so no number contradicts another. */
export function createHistory(world: World) {
  const calendars = new Map(SAMPLE_MEMBERS.map((member) => [member.id, createSampleDays(member, world)]));

  function tell(member: SampleMember, now: number) {
    const diary = world.diary(member.id);
    const { current_timezone: registered } = world.written.userValues[member.id] ?? {};
    const days = once(() => calendars.get(member.id)?.(now) ?? []);
    // The calendar may hold readings later than `now`, which are cut off here. The + 1 keeps one
    // taken exactly at `now`.
    const measured = (series: (day: SampleDay) => Reading[]) => between(days().flatMap(series), 0, now + 1);

    /** Deleted ones too: the app has to hear of them. */
    const logs = once(() => {
      // What counts is when a log was created, not the time it is about: one that is entered later
      // is not known yet.
      const planned = days().flatMap((day) => day.logs.filter(({ createdAt }) => createdAt <= now));
      const byId = new Map<string, LogRecord>(planned.map((log) => [log.pubId, log]));
      // Diary logs come second, so one with the pubId of a planned log replaces it. This is how a
      // change to a planned log wins over the plan.
      for (const log of Object.values(diary.logs)) byId.set(log.pubId, analysed(log, now));
      return [...byId.values()].toSorted((one, other) => one.timestamp - other.timestamp);
    });
    const activeLogs = once(() => logs().filter(({ state }) => state === 'active'));
    const glucose = once(() => {
      const planned = measured((day) => day.glucose);
      if (!diary.meals.length && !diary.readings.length) return planned;
      // Meals in the diary lift the planned curve. The diary's own readings are added afterwards
      // and stay as they were measured.
      const raised = planned.map(({ time, value }) => ({
        time,
        value: value + Math.round(riseAfter(diary.meals, time)),
      }));
      return [...raised, ...diary.readings].toSorted((one, other) => one.time - other.time);
    });
    const states = once(() => findGlucoseStates(glucose()));

    return {
      /** Where the member's days begin and end. */
      zone: readZone(registered) ?? member.zone,
      days,
      logs,
      activeLogs,
      glucose,
      steps: once(() => [...diary.steps, ...measured((day) => day.steps)]),
      heartRate: once(() => [...diary.heartRate, ...measured((day) => day.heartRate)]),
      /** Pounds by day, oldest first. */
      weights: once(() => {
        const planned = days().flatMap(({ date, weight }) => (weight ? [[date, weight] as const] : []));
        // For a date with both weights, the later entry wins, which is the one from the diary.
        // Days without a weight were left out above.
        const known = new Map([...planned, ...Object.entries(diary.weights)]);
        return new Map([...known].toSorted(([one], [other]) => one.localeCompare(other)));
      }),
      states,
      anomalies: once(() => findAnomalies(states(), activeLogs(), diary.dismissed)),
      exclusions: once(() =>
        findExclusions(days(), activeLogs(), diary).filter(({ startTime }) => startTime <= now),
      ),
      zones: once(() => scoredZones(logs(), glucose(), world, diary, now)),
    };
  }

  /** What was told last, for the next question of the same moment. */
  let last: { about: string; history: ReturnType<typeof tell> } | undefined;
  return (member: SampleMember, now: number) => {
    // The version belongs in the key because computed series are not made again: after a change to
    // the diary under the same key, they would still show the old state. Only one answer is kept,
    // so questions that alternate between members compute anew each time.
    const about = `${member.id} ${now} ${world.version}`;
    if (last?.about !== about) last = { about, history: tell(member, now) };
    return last.history;
  };
}
