/*
 * Pairs the scheme in use with a function that flips it; the pair stays one object until scheme or
 * setter changes.
 */
import { useMemo } from 'react';

import { useThemeChoice } from './useThemeChoice';

export function useToggleTheme() {
  const { colorScheme: currentScheme, setColorScheme } = useThemeChoice('useToggleTheme');
  return useMemo(
    () => ({ currentScheme, toggle: () => setColorScheme(currentScheme === 'dark' ? 'light' : 'dark') }),
    [currentScheme, setColorScheme],
  );
}
