import { matchOnConfigs, type SensorPattern } from './matchOnConfigs';
import { useCurrentSensorConfiguration } from './useCurrentSensorConfiguration';

export const useMatchCurrentSensorConfiguration = (pattern: SensorPattern): boolean =>
  matchOnConfigs(useCurrentSensorConfiguration(), pattern);
