/*
 * Hands out the provider's setter alone; outside a provider it throws.
 */
import { useThemeChoice } from './useThemeChoice';

export const useSetColorScheme = () => useThemeChoice('useSetColorScheme').setColorScheme;
