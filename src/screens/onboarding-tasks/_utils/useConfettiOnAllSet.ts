import { useCallback, useEffect, useState } from 'react';

import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { successHaptic } from '@/lib/haptics';

/** Celebrates once when the member comes to the last card with all else done, and again whenever they ask for it. */
export function useConfettiOnAllSet(isAllSetUnlocked: boolean, isFocused: boolean) {
  const [confettiTrigger, setConfettiTrigger] = useState<number>();
  const isDue = isAllSetUnlocked && isFocused && confettiTrigger === undefined;
  useEffect(() => {
    if (!isDue) return;
    setConfettiTrigger(0);
    successHaptic();
  }, [isDue]);
  const replay = useCallback(() => {
    if (!isAllSetUnlocked) return;
    trackOnboardingEvent('Confetti Replayed');
    successHaptic();
    setConfettiTrigger((last = 0) => last + 1);
  }, [isAllSetUnlocked]);
  return { showConfetti: confettiTrigger !== undefined, confettiTrigger, replay };
}
