import { use } from 'react';

import { ThemeContext } from './ThemeContext';

/** What the provider holds. It throws where there is none, in the name of the hook that was called. */
export function useThemeChoice(caller: string) {
  const choice = use(ThemeContext);
  if (!choice) throw new Error(`${caller} must be used within a ThemeProvider`);
  return choice;
}
