/*
 * Compares the member's current sensor configuration, or null without one, with a pattern through
 * matchOnConfigs; the named hooks fix that pattern for one manufacturer and model.
 */
import { matchOnConfigs, type SensorPattern } from './matchOnConfigs';
import { useCurrentSensorConfiguration } from './useCurrentSensorConfiguration';

export const useMatchCurrentSensorConfiguration = (pattern: SensorPattern): boolean =>
  matchOnConfigs(useCurrentSensorConfiguration(), pattern);

export const useIsDexcomG6Sensor = (): boolean =>
  useMatchCurrentSensorConfiguration({ manufacturer: 'dexcom', model: 'g6' });

export const useIsFreestyleLibre2Sensor = (): boolean =>
  useMatchCurrentSensorConfiguration({ manufacturer: 'abbott', model: 'freestyle_libre2' });
