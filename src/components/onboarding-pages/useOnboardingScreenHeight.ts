import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';

/** The height that an onboarding page has between the phone's edges. */
export function useOnboardingScreenHeight(): number {
  const { bottom, top } = useSafeAreaInsets();
  return Layout.screen.height - top - bottom;
}
