import type { SettingsRoutes } from '@/navigation/core/routes';
import { WebScreen } from '@/screens/web/WebScreen';

import type { RouteList } from './RouteList';

/** The screens of the settings. "SettingsRoot" comes first. */
export const settingsRoutes: RouteList<SettingsRoutes> = [
  { name: 'WebModal', getComponent: () => WebScreen },
];
