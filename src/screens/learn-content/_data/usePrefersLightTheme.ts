import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

/** How articles are read: as the app looks, or the other way round. */
export const usePrefersLightTheme = () => usePersistedBoolean('@userPrefersLightTheme:', false);
