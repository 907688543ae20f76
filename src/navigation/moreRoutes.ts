import type { MoreRoutes } from '@/navigation/core/routes';
import { MetabolicPanelHome } from '@/screens/(tabs)/more/labs/MetabolicPanelHome';
import { MoreHome } from '@/screens/(tabs)/more/MoreHome';
import { DietitianHome } from '@/screens/dietitian/DietitianHome';
import { VideoGuideResources } from '@/screens/video-guides/VideoGuideResources';

import { LibraryStack } from './LibraryStack';
import type { RouteList } from './RouteList';
import { sensorRoutes } from './sensorRoutes';

export const moreRoutes: RouteList<MoreRoutes> = [
  {
    name: 'MoreHome',
    getComponent: () => MoreHome,
    options: { headerShown: false, contentStyle: { backgroundColor: 'transparent' } },
  },
  { name: 'DietitianHome', getComponent: () => DietitianHome },
  ...sensorRoutes,
  { name: 'LibraryTab', getComponent: () => LibraryStack, options: { headerShown: false } },
  {
    name: 'VideoGuideResources',
    getComponent: () => VideoGuideResources,
    options: { title: 'Video guides' },
  },
  { name: 'MetabolicPanelHome', getComponent: () => MetabolicPanelHome },
];
