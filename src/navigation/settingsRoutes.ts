import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import type { SettingsRoutes } from '@/navigation/core/routes';
import { About } from '@/screens/settings/About';
import { Personalization } from '@/screens/settings/Personalization';
import { SettingsRoot } from '@/screens/settings/SettingsRoot';
import { WebScreen } from '@/screens/web/WebScreen';

import type { RouteList } from './RouteList';

/** The screens of the settings. "SettingsRoot" comes first. */
export const settingsRoutes: RouteList<SettingsRoutes> = [
  {
    name: 'SettingsRoot',
    getComponent: () => SettingsRoot,
    options: { title: 'Settings', ...transparentHeaderOptions },
  },
  { name: 'settings/about', getComponent: () => About },
  { name: 'Personalization', getComponent: () => Personalization },
  { name: 'WebModal', getComponent: () => WebScreen },
];
