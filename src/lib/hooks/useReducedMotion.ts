import { AccessibilityInfo } from 'react-native';
import { useReducedMotion as useReducedMotionAtStart } from 'react-native-reanimated';

import { createPhoneStore } from '@/lib/memberStore';

interface MotionSetting {
  /** Not known until the phone's setting changes for the first time in this run. */
  isReduced?: boolean;
}

const useMotionSetting = createPhoneStore((): MotionSetting => ({}));
AccessibilityInfo.addEventListener('reduceMotionChanged', (isReduced) =>
  useMotionSetting.setState({ isReduced }),
);

/** Whether the phone asks for less motion, also when that changes while the app runs. */
export function useReducedMotion(): boolean {
  const atStart = useReducedMotionAtStart();
  return useMotionSetting(({ isReduced }) => isReduced) ?? atStart;
}
