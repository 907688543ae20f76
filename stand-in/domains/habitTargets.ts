/*
 * Keeps the member's habit targets as a list of periods, and tells from them the targets of a day,
 * their history, attainments and streaks. A target is not edited in place: change ends the period
 * in force and adds a new one, so that past days keep the target they had. Days are compared as
 * ISO date strings, whose text order is the order of time.
 */
import type { Asker } from '../backend';
import { daysBetween } from '../sample/calendar';
import { dayMetrics } from '../sample/dayMetrics';
import { dayStats } from '../sample/dayStats';
import type { HabitPeriod } from '../sample/HabitPeriod';
import { attainmentsByDay, findStreaks, hasRing, inForce, sampleHabits, todayOf } from '../sample/habits';
import type { Resolvers } from '../types';

const today = ({ history, now }: Asker) => todayOf(history(), now());

function periodsOf({ member, world }: Asker): HabitPeriod[] {
  const begun = new Date(world.written.begun).toISOString().slice(0, 10);
  // The sample list serves until the first change. From then on the diary holds the whole list,
  // even when it is empty.
  return world.diary(member.id).habits ?? sampleHabits(member, begun);
}

function upTo(asker: Asker, startDate: string, endDate: string): string[] {
  // Days to come have no attainment. With today 2026-05-20, a range from 05-18 to 05-25 ends at
  // 05-20, and one that begins on 05-21 gives no days.
  const last = endDate < today(asker) ? endDate : today(asker);
  return startDate <= last ? daysBetween(startDate, last) : [];
}

/** Ends what was in force of a metric, and begins something else in its place, today. */
function change(asker: Asker, metricType: HabitPeriod['metricType'], next?: Omit<HabitPeriod, 'startDate'>) {
  const date = today(asker);
  const isCurrent = (period: HabitPeriod) =>
    period.metricType === metricType && inForce([period], date).length > 0;
  const periods = periodsOf(asker).flatMap((period) => {
    if (!isCurrent(period)) return [period];
    // A period that began today is dropped, as it would end on the day it began. One from 05-10
    // that is changed on 05-20 gets that day as its endDate, and the new one starts on the same
    // day.
    return period.startDate === date ? [] : [{ ...period, endDate: date }];
  });
  asker.world.change(() => {
    asker.world.diary(asker.member.id).habits = next ? [...periods, { ...next, startDate: date }] : periods;
  });
}

export const habitTargets: Resolvers = {
  Query: {
    getHabitTargetsForDay: (_, { input: { clientDate, includeAll } }, asker) =>
      inForce(periodsOf(asker), clientDate)
        .filter((period) => includeAll || hasRing(period))
        .toSorted((one, other) => one.priority - other.priority),
    getCurrentHabitTargetRecommendations: (_, _input, { member }) =>
      member.daysWithSensor
        ? [
            { metricType: 'step_count', recommendation: 8000 },
            { metricType: 'total_protein', recommendation: 85 },
            { metricType: 'total_fiber', recommendation: 28 },
            { metricType: 'total_calories', recommendation: 1900 },
            { metricType: 'water_intake', recommendation: 64 },
          ]
        : [],
    getHabitTargetHistory(_, { startDate, endDate }, asker) {
      // Takes periods that overlap the range; one without an endDate is still running.
      const periods = periodsOf(asker).filter(
        (period) => period.startDate <= endDate && (!period.endDate || period.endDate >= startDate),
      );
      return [...new Set(periods.map(({ metricType }) => metricType))].map((metricType) => ({
        metricType,
        history: periods.filter((period) => period.metricType === metricType),
      }));
    },
    getTargetAttainmentHistory: (_, { startDate, endDate }, asker) =>
      attainmentsByDay(asker.history(), periodsOf(asker), upTo(asker, startDate, endDate), asker.now()),
    getHabitStreaksForRange(_, { startDate, endDate }, asker) {
      const periods = periodsOf(asker);
      // Undefined when there are no periods, and then there is no streak to look for.
      const first = periods.map((period) => period.startDate).toSorted()[0];
      if (!first) return [];
      // A streak is told whole, also where it reaches beyond the range.
      const days = attainmentsByDay(asker.history(), periods, upTo(asker, first, today(asker)), asker.now());
      return findStreaks(days).filter((streak) => streak.startDate <= endDate && streak.endDate > startDate);
    },
    getDayStats(_, { input: { startDate, endDate } }, { history, now }) {
      const days = daysBetween(startDate, endDate);
      // The two sources are joined by date. A day without metrics gets undefined values and 0 for
      // spikeFreeDays, since an unknown spike count is not 0.
      const metrics = new Map(dayMetrics(history(), days, now()).map((day) => [day.date, day]));
      return dayStats(history(), days).map((stat) => {
        const day = metrics.get(stat.clientDate);
        return {
          ...stat,
          mindfulMinutes: day?.values.MINDFUL_MINUTES,
          spikeFreeDays: Number(day?.values.SPIKE_COUNT === 0),
          strenuousWorkouts: day?.strenuousWorkouts,
        };
      });
    },
  },
  Mutation: {
    configureHabitTarget(_, { input: { metricType, targetValue, priority } }, asker) {
      const current = inForce(periodsOf(asker), today(asker));
      const before = current.find((period) => period.metricType === metricType);
      // A habit that had to make room is followed on without a ring.
      const taken = current.map((period) => period.priority);
      // Lies above 3 and above what is in use: with 1, 2 and 5 taken it is 6.
      const last = Math.max(3, ...taken) + 1;
      const firstFree = [1, 2, 3].find((ring) => !taken.includes(ring)) ?? last;
      // A positive priority is used as given and a negative one means last. Without one, or with
      // 0, the habit keeps its place, and a new habit gets the first free ring: with 1 and 3
      // taken, 2.
      const next = {
        metricType,
        targetValue,
        priority: priority ? (priority > 0 ? priority : last) : (before?.priority ?? firstFree),
      };
      // Nothing differs, so the running period is not cut in two.
      if (before?.targetValue === targetValue && before.priority === next.priority) return true;
      change(asker, metricType, next);
      return true;
    },
    removeActiveHabitTarget(_, { input: { metricType } }, asker) {
      change(asker, metricType);
      return true;
    },
  },
};
