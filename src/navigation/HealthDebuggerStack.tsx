import type { HealthDebuggerRoutes } from '@/navigation/core/routes';
import { HealthDebugger } from '@/screens/health-debugger/HealthDebugger';
import * as debuggers from '@/screens/health-debugger/kindDebuggers';

import type { RouteList } from './RouteList';
import { stackOf } from './stackOf';

const routes: RouteList<HealthDebuggerRoutes> = [
  { name: 'HealthDebuggerMain', getComponent: () => HealthDebugger },
  {
    name: 'WorkoutsDebugger',
    getComponent: () => debuggers.WorkoutsDebugger,
    options: { title: 'Workouts Debugger' },
  },
  {
    name: 'SleepDebugger',
    getComponent: () => debuggers.SleepDebugger,
    options: { title: 'Sleep Debugger' },
  },
  {
    name: 'HeartRateDebugger',
    getComponent: () => debuggers.HeartRateDebugger,
    options: { title: 'Heart Rate Debugger' },
  },
  {
    name: 'StepsDebugger',
    getComponent: () => debuggers.StepsDebugger,
    options: { title: 'Steps Debugger' },
  },
  {
    name: 'ActiveEnergyDebugger',
    getComponent: () => debuggers.ActiveEnergyDebugger,
    options: { title: 'Active Energy Debugger' },
  },
  {
    name: 'BasalEnergyDebugger',
    getComponent: () => debuggers.BasalEnergyDebugger,
    options: { title: 'Basal Energy Debugger' },
  },
  {
    name: 'GlucoseDebugger',
    getComponent: () => debuggers.GlucoseDebugger,
    options: { title: 'Glucose Debugger' },
  },
  {
    name: 'WeightDebugger',
    getComponent: () => debuggers.WeightDebugger,
    options: { title: 'Weight Debugger' },
  },
  {
    name: 'HeightDebugger',
    getComponent: () => debuggers.HeightDebugger,
    options: { title: 'Height Debugger' },
  },
  {
    name: 'WaterIntakeDebugger',
    getComponent: () => debuggers.WaterIntakeDebugger,
    options: { title: 'Water Intake Debugger' },
  },
  {
    name: 'MindfulTimeDebugger',
    getComponent: () => debuggers.MindfulTimeDebugger,
    options: { title: 'Mindful Time Debugger' },
  },
  {
    name: 'MenstruationDebugger',
    getComponent: () => debuggers.MenstruationDebugger,
    options: { title: 'Menstruation Debugger' },
  },
  {
    name: 'BasalBodyTemperatureDebugger',
    getComponent: () => debuggers.BasalBodyTemperatureDebugger,
    options: { title: 'Basal Body Temperature Debugger' },
  },
];

/** Checks the app's link to the phone's health store. */
export const HealthDebuggerStack = stackOf('HealthDebuggerMain', () => routes);
