/*
 * Builds the settings stack from settingsRoutes, with SettingsRoot as its named screen.
 */
import { settingsRoutes } from './settingsRoutes';
import { stackOf } from './stackOf';

export const SettingsStack = stackOf('SettingsRoot', () => settingsRoutes);
