/*
 * Keeps one options object per theme, so effects that list it do not rerun.
 */
import { useMemo } from 'react';

import { useTheme } from '@/design-system/theme/useTheme';

import { createDefaultStackScreenOptions } from './navigatorOptions';

export function useDefaultStackScreenOptions() {
  const theme = useTheme();
  return useMemo(() => createDefaultStackScreenOptions(theme), [theme]);
}
