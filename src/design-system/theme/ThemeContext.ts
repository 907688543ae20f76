/*
 * Carries the active theme, the stored scheme and its setter; null means no provider stands above.
 */
import { createContext } from 'react';

import type { Theme } from './Theme';

type ColorScheme = 'dark' | 'light';

interface ThemeChoice {
  colorScheme: string;
  theme: Theme;
  setColorScheme: (scheme: ColorScheme) => void;
}

export const ThemeContext = createContext<ThemeChoice | null>(null);
