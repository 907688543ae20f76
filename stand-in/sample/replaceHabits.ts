/*
 * Compares the habits in force with the wanted ones and writes the difference to the diary as
 * periods. Unchanged habits keep their running period, changed ones are closed and begun anew, and
 * older history stays.
 */
import type { HabitConfigurationInput } from '../types';
import type { World } from '../world';
import { dayOf } from './calendar';
import type { HabitPeriod } from './HabitPeriod';
import { inForce, sampleHabits } from './habits';
import type { SampleMember } from './members';

/**
 * Secondary priorities start at 4, even with fewer than three primary habits.
 */
const LOOPS = 3;

/** From that day on the member follows these habits and no other. Tells which ones have ended. */
export function replaceHabits(
  member: SampleMember,
  world: World,
  date: string,
  primary: HabitConfigurationInput[],
  secondary: HabitConfigurationInput[],
) {
  const diary = world.diary(member.id);
  const before = diary.habits ?? sampleHabits(member, dayOf(world.written.begun, member.zone));
  const next: HabitPeriod[] = [
    ...primary.map((habit, index) => ({ ...habit, priority: index + 1, startDate: date })),
    ...secondary.map((habit, index) => ({ ...habit, priority: LOOPS + index + 1, startDate: date })),
  ];
  const current = inForce(before, date);
  // A new target or priority alone counts as a change.
  const isSame = (one: HabitPeriod, other: HabitPeriod) =>
    one.metricType === other.metricType &&
    one.targetValue === other.targetValue &&
    one.priority === other.priority;
  const going = current.filter((period) => next.some((habit) => isSame(habit, period)));
  const ended = current.filter((period) => !going.includes(period));
  const past = before.flatMap((period) => {
    if (!ended.includes(period)) return [period];
    // A period begun on this very date is dropped, since it would end on the day it starts.
    return period.startDate === date ? [] : [{ ...period, endDate: date }];
  });
  const begun = next.filter((habit) => !going.some((period) => isSame(habit, period)));
  world.change(() => (diary.habits = [...past, ...begun]));
  // A metric that goes on with another target or priority is not reported as ended.
  return ended
    .map(({ metricType }) => metricType)
    .filter((metric) => !next.some(({ metricType }) => metricType === metric));
}
