import { useThemeChoice } from './useThemeChoice';

/** The theme for code that must stand under the provider, such as the navigation container. */
export const useThemeForNavigationProvider = () => useThemeChoice('useThemeForNavigationProvider').theme;
