/*
 * Pairs each kind of health data with a label and the route of its screen, and returns the list
 * with or without the reproductive kinds. The reproductive kinds are appended, so the positions of
 * the others are the same in both lists. That matters to useStatusForDataTypes, which looks up a
 * status by index.
 */
import type { HealthDebuggerRoutes } from '@/navigation/core/routes';

import type { HealthKind } from './HealthKind';
import * as kinds from './healthKinds';

export interface HealthDebuggerItem {
  label: string;
  route: keyof HealthDebuggerRoutes;
  /**
   * Just the two functions that a status check needs. Leaving out formatFn lets kinds with
   * different items share one list, as its parameter type would clash under strict function types.
   */
  kind: Pick<HealthKind, 'dataFn' | 'permissionsFn'>;
}

const items: readonly HealthDebuggerItem[] = [
  { label: 'Workouts', route: 'WorkoutsDebugger', kind: kinds.workouts },
  { label: 'Sleep', route: 'SleepDebugger', kind: kinds.sleep },
  { label: 'Heart Rate', route: 'HeartRateDebugger', kind: kinds.heartRate },
  { label: 'Steps', route: 'StepsDebugger', kind: kinds.steps },
  { label: 'Active Energy', route: 'ActiveEnergyDebugger', kind: kinds.activeEnergy },
  { label: 'Basal Energy', route: 'BasalEnergyDebugger', kind: kinds.basalEnergy },
  { label: 'Glucose', route: 'GlucoseDebugger', kind: kinds.glucose },
  { label: 'Water Intake', route: 'WaterIntakeDebugger', kind: kinds.waterIntake },
  { label: 'Mindful Time', route: 'MindfulTimeDebugger', kind: kinds.mindfulTime },
  { label: 'Weight', route: 'WeightDebugger', kind: kinds.weight },
  { label: 'Height', route: 'HeightDebugger', kind: kinds.height },
];
/**
 * Kept apart from the general list, so that it can be left out as a whole.
 */
const reproductive: readonly HealthDebuggerItem[] = [
  { label: 'Menstruation', route: 'MenstruationDebugger', kind: kinds.menstruation },
  {
    label: 'Basal Body Temperature',
    route: 'BasalBodyTemperatureDebugger',
    kind: kinds.basalBodyTemperature,
  },
];

/** What the app reads from the phone's health store, in the order of the list. */
export const getHealthDebuggerItems = (withReproductiveHealth: boolean): readonly HealthDebuggerItem[] =>
  withReproductiveHealth ? [...items, ...reproductive] : items;
