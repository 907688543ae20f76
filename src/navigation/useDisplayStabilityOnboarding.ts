/*
 * Waits until the tab is focused, the member has had glucose and the flag says unseen, then opens
 * the explanation after three seconds and marks it as seen.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useMemberGlucoseStatus } from '@/data/sensors/useMemberGlucoseStatus';
import { useStabilityScoreDisplayFlag } from '@/data/trends/useStabilityScoreDisplayFlag';
import { SECOND_MS } from '@/lib/dateHelper/units';

const DELAY_MS = 3 * SECOND_MS;

/** Explains the stability score, once, to a member with glucose who stays on the tab for a moment. */
export function useDisplayStabilityOnboarding(): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const hadGlucose = useMemberGlucoseStatus({ hadGlucose: true });
  const [flag, setFlag] = useStabilityScoreDisplayFlag();
  // Compared with false itself, so a flag that is still undefined does not count as unseen.
  const isDue = isFocused && hadGlucose && flag.stability_score_onboarding_seen === false;

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => {
      navigation.navigate('StabilityScoreOnboarding', { debugMode: false });
      setFlag({ stability_score_onboarding_seen: true });
    }, DELAY_MS);
    // Leaving the tab early cancels the wait; coming back starts the full three seconds again.
    return () => clearTimeout(timer);
  }, [isDue, navigation, setFlag]);
}
