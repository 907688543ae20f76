/*
 * Gives two navigators their route lists, own routes first and the shared settings part after
 * them.
 */
import type { MoreRoutes, NowRoutes } from '@/navigation/core/routes';

import { moreRoutes } from './moreRoutes';
import type { RouteList } from './RouteList';
import { settingsRoutes } from './settingsRoutes';
import { SettingsStack } from './SettingsStack';
import { todayRoutes } from './todayRoutes';

/** The way into the settings, once they have their first screen. */
const getSettingsDoor = (): RouteList<Pick<MoreRoutes, 'Settings'>> =>
  settingsRoutes.some(({ name }) => name === 'SettingsRoot')
    ? [{ name: 'Settings', getComponent: () => SettingsStack, options: { headerShown: false } }]
    : [];

/**
 * A function rather than a constant: the lists are read at the call, not while modules that may
 * import each other are still loading.
 */
export const getTodayScreens = (): RouteList<NowRoutes> => [...todayRoutes, ...getSettingsDoor()];
export const getMoreScreens = (): RouteList<MoreRoutes> => [...moreRoutes, ...getSettingsDoor()];
