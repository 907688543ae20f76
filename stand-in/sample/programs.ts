import type { ProgramGoal } from '../types';
import type { World } from '../world';
import { addDays, dayOf } from './calendar';
import type { FollowedProgram } from './FollowedProgram';
import type { SampleMember } from './members';
import { PROGRAM_DEFINITIONS } from './programDefinitions';

/** With today's dose it is the seventh week. */
export const DAYS_ON_GLP1 = 42;

const GOALS = {
  WEIGHT_MANAGEMENT: 'WEIGHT_MANAGEMENT',
  HEART_HEALTH: 'IMPROVE_BIOMARKER_APOB',
  GLUCOSE_HEALTH: 'IMPROVE_BIOMARKER_GLUCOSE',
  GLP1_PROGRAM: 'GLP1_PROGRAM',
  EXPLORE_METABOLISM: null,
} as const;

/** All programs of the member, oldest first. A member with a sensor looked around before she chose a goal. */
export function programsOf(
  { id, daysWithSensor, takesGLP1, zone }: SampleMember,
  world: World,
): FollowedProgram[] {
  const { programs } = world.diary(id);
  if (!daysWithSensor) return programs;
  const begun = dayOf(world.written.begun, zone);
  if (takesGLP1)
    return [
      { type: 'GLP1_PROGRAM', startDate: addDays(begun, -DAYS_ON_GLP1), targetValue: 150 },
      ...programs,
    ];
  return [
    { type: 'EXPLORE_METABOLISM', startDate: addDays(begun, -60), targetValue: null },
    { type: 'WEIGHT_MANAGEMENT', startDate: addDays(begun, -24), targetValue: 155 },
    ...programs,
  ];
}

/** The program as the app gets it; it ends on the day on which the next one begins. */
export function describeProgram({ type, startDate, targetValue }: FollowedProgram, endDate?: string) {
  const definition = PROGRAM_DEFINITIONS.find((program) => program.type === type);
  if (!definition) throw new Error(`No program ${type}`);
  const goalType = GOALS[type];
  const goal: ProgramGoal | null = goalType && {
    // With hyphens the app would take an answer about the goal for one about that day.
    id: `goal-${type}-${startDate.replaceAll('-', '')}`,
    type: goalType,
    startDate,
    endDate: endDate ?? null,
    targetValue,
    isActive: !endDate,
  };
  return { type, definition, startDate, endDate: endDate ?? null, goal };
}
