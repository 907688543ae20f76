/*
 * Binds each kind to the one generic screen by spreading its fields as props, so a screen differs
 * from the next only in its data. The kinds are module constants, so their functions keep the same
 * identity between renders, and hooks that depend on them do not read again without need.
 */
import { GenericDebugger } from './_components/GenericDebugger';
import * as kinds from './_data/healthKinds';

/** The screens of the kinds of health data. */
export const WorkoutsDebugger = () => <GenericDebugger {...kinds.workouts} />;
export const SleepDebugger = () => <GenericDebugger {...kinds.sleep} />;
export const HeartRateDebugger = () => <GenericDebugger {...kinds.heartRate} />;
/**
 * The only kind with a countFn, and that just on iOS.
 */
export const StepsDebugger = () => <GenericDebugger {...kinds.steps} />;
export const ActiveEnergyDebugger = () => <GenericDebugger {...kinds.activeEnergy} />;
export const BasalEnergyDebugger = () => <GenericDebugger {...kinds.basalEnergy} />;
export const GlucoseDebugger = () => <GenericDebugger {...kinds.glucose} />;
export const WeightDebugger = () => <GenericDebugger {...kinds.weight} />;
export const HeightDebugger = () => <GenericDebugger {...kinds.height} />;
export const WaterIntakeDebugger = () => <GenericDebugger {...kinds.waterIntake} />;
export const MindfulTimeDebugger = () => <GenericDebugger {...kinds.mindfulTime} />;
export const MenstruationDebugger = () => <GenericDebugger {...kinds.menstruation} />;
export const BasalBodyTemperatureDebugger = () => <GenericDebugger {...kinds.basalBodyTemperature} />;
