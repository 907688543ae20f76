import { type PropsWithChildren, useMemo } from 'react';

import { ThemeContext } from './ThemeContext';
import { ThemeDark } from './ThemeDark';
import { useThemeChoice } from './useThemeChoice';

/** For what stands on a dark picture: it is drawn in the dark theme, whatever the member has chosen. */
export function AlwaysDark({ children }: PropsWithChildren) {
  const choice = useThemeChoice('AlwaysDark');
  const value = useMemo(() => ({ ...choice, theme: ThemeDark }), [choice]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}
