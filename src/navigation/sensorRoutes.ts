import type { MoreRoutes } from '@/navigation/core/routes';
import { SensorConnectionSelection } from '@/screens/devices/SensorConnectionSelection';
import { SensorModule } from '@/screens/devices/SensorModule';
import { SensorSync } from '@/screens/devices/SensorSync';

import type { Screens } from './Screens';

/** The member's sensor, which opens over the tab that leads there. */
export const sensorRoutes: Screens<
  Pick<MoreRoutes, 'SensorModule' | 'SensorSync' | 'SensorConnectionSelection'>
> = {
  SensorModule: { getComponent: () => SensorModule },
  SensorSync: { getComponent: () => SensorSync },
  SensorConnectionSelection: { getComponent: () => SensorConnectionSelection },
};
