import { useEffect } from 'react';

import { TIDERA_ENV } from '@/constants/environment';
import { useSetColorScheme } from '@/design-system/theme/useSetColorScheme';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

/** Keeps members on the dark theme as long as the choice is switched off. */
export function ThemeModeEnforcer() {
  const setColorScheme = useSetColorScheme();
  const mayChoose = useFeatureFlag('mobile_theme_mode_toggle_20240606') || TIDERA_ENV !== 'prod';
  useEffect(() => {
    if (!mayChoose) setColorScheme('dark');
  }, [mayChoose, setColorScheme]);
  return null;
}
