import type { HabitTarget, Resolvers } from '../types';

const CHOSEN: HabitTarget[] = [
  { metricType: 'total_protein', targetValue: 100, priority: 1 },
  { metricType: 'total_fiber', targetValue: 30, priority: 2 },
  { metricType: 'step_count', targetValue: 8000, priority: 3 },
];

export const habitTargets: Resolvers = {
  Query: {
    getHabitTargetsForDay: (_, _input, { member }) => (member.daysWithSensor > 0 ? CHOSEN : []),
  },
};
