/*
 * Builds a stack with a main screen and one screen for each kind of health data listed here. The
 * main screen has its own module, while the others are taken from kindDebuggers, imported as a
 * whole. The stack starts at HealthDebuggerMain, which is named both in the table and in the call.
 */
import type { HealthDebuggerRoutes } from '@/navigation/core/routes';
import { HealthDebugger } from '@/screens/health-debugger/HealthDebugger';
import * as debuggers from '@/screens/health-debugger/kindDebuggers';

import type { Screens } from './Screens';
import { stackOf } from './stackOf';

/**
 * For the kinds, the route's name is also the name of the export in kindDebuggers, and the title
 * is that name in separate words: HeartRateDebugger has the title "Heart Rate Debugger". The main
 * route sets no title here.
 */
const routes: Screens<HealthDebuggerRoutes> = {
  HealthDebuggerMain: { getComponent: () => HealthDebugger },
  WorkoutsDebugger: {
    // The export is looked up when the function is called, not while this table is built.
    getComponent: () => debuggers.WorkoutsDebugger,
    options: { title: 'Workouts Debugger' },
  },
  SleepDebugger: { getComponent: () => debuggers.SleepDebugger, options: { title: 'Sleep Debugger' } },
  HeartRateDebugger: {
    getComponent: () => debuggers.HeartRateDebugger,
    options: { title: 'Heart Rate Debugger' },
  },
  StepsDebugger: { getComponent: () => debuggers.StepsDebugger, options: { title: 'Steps Debugger' } },
  ActiveEnergyDebugger: {
    getComponent: () => debuggers.ActiveEnergyDebugger,
    options: { title: 'Active Energy Debugger' },
  },
  BasalEnergyDebugger: {
    getComponent: () => debuggers.BasalEnergyDebugger,
    options: { title: 'Basal Energy Debugger' },
  },
  GlucoseDebugger: { getComponent: () => debuggers.GlucoseDebugger, options: { title: 'Glucose Debugger' } },
  WeightDebugger: { getComponent: () => debuggers.WeightDebugger, options: { title: 'Weight Debugger' } },
  HeightDebugger: { getComponent: () => debuggers.HeightDebugger, options: { title: 'Height Debugger' } },
  WaterIntakeDebugger: {
    getComponent: () => debuggers.WaterIntakeDebugger,
    options: { title: 'Water Intake Debugger' },
  },
  MindfulTimeDebugger: {
    getComponent: () => debuggers.MindfulTimeDebugger,
    options: { title: 'Mindful Time Debugger' },
  },
  MenstruationDebugger: {
    getComponent: () => debuggers.MenstruationDebugger,
    options: { title: 'Menstruation Debugger' },
  },
  BasalBodyTemperatureDebugger: {
    getComponent: () => debuggers.BasalBodyTemperatureDebugger,
    options: { title: 'Basal Body Temperature Debugger' },
  },
};

/** Checks the app's link to the phone's health store. */
export const HealthDebuggerStack = stackOf('HealthDebuggerMain', () => routes);
