import type { SettingsRoutes } from '@/navigation/core/routes';

import type { RouteList } from './RouteList';

/** The screens of the settings. "SettingsRoot" comes first. */
export const settingsRoutes: RouteList<SettingsRoutes> = [];
