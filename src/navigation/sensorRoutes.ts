import type { MoreRoutes } from '@/navigation/core/routes';
import { SensorConnectionSelection } from '@/screens/devices/SensorConnectionSelection';
import { SensorModule } from '@/screens/devices/SensorModule';
import { SensorSync } from '@/screens/devices/SensorSync';

import type { RouteList } from './RouteList';

/** The member's sensor, which opens over the tab that leads there. */
export const sensorRoutes: RouteList<
  Pick<MoreRoutes, 'SensorModule' | 'SensorSync' | 'SensorConnectionSelection'>
> = [
  { name: 'SensorModule', getComponent: () => SensorModule },
  { name: 'SensorSync', getComponent: () => SensorSync },
  { name: 'SensorConnectionSelection', getComponent: () => SensorConnectionSelection },
];
