/*
 * Maps the screens of the More tab to their components and takes in the sensor screens from a
 * table of their own. The library and the settings are whole stacks: this stack hides its header
 * for them, so that two do not lie above each other.
 */
import type { MoreRoutes } from '@/navigation/core/routes';
import { MetabolicPanelHome } from '@/screens/(tabs)/more/labs/MetabolicPanelHome';
import { MoreHome } from '@/screens/(tabs)/more/MoreHome';
import { DietitianHome } from '@/screens/dietitian/DietitianHome';
import { VideoGuideResources } from '@/screens/video-guides/VideoGuideResources';

import { LibraryStack } from './LibraryStack';
import type { Screens } from './Screens';
import { sensorRoutes } from './sensorRoutes';
import { SettingsStack } from './SettingsStack';

/**
 * Links name several of these keys, such as `Settings`. An entry below the spread wins over a
 * sensor route of the same name.
 */
export const moreRoutes: Screens<MoreRoutes> = {
  MoreHome: {
    getComponent: () => MoreHome,
    options: { headerShown: false, contentStyle: { backgroundColor: 'transparent' } },
  },
  DietitianHome: { getComponent: () => DietitianHome },
  ...sensorRoutes,
  LibraryTab: { getComponent: () => LibraryStack, options: { headerShown: false } },
  VideoGuideResources: { getComponent: () => VideoGuideResources, options: { title: 'Video guides' } },
  MetabolicPanelHome: { getComponent: () => MetabolicPanelHome },
  Settings: { getComponent: () => SettingsStack, options: { headerShown: false } },
};
