/*
 * Creates the bottom tab navigator, with names and parameters checked against TabRoutes.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import type { TabRoutes } from '@/navigation/core/routes';

export const Tab = createBottomTabNavigator<TabRoutes>();
