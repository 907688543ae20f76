import type { ComponentType } from 'react';

import type { SensorPattern } from '@/data/sensors/matchOnConfigs';
import { useMatchCurrentSensorConfiguration } from '@/data/sensors/useMatchCurrentSensorConfiguration';

/** Shows a component only to members whose sensor fits the pattern. */
export const withUserWearingSensorModel =
  (pattern: SensorPattern) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    function ForSensor(props: Props) {
      return useMatchCurrentSensorConfiguration(pattern) && <Component {...props} />;
    };
