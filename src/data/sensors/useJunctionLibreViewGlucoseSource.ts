import { useCallback, useMemo } from 'react';

import type { GlucoseSource, SensorRefreshTrigger } from './GlucoseSource';
import { refreshSensorData } from './refreshSensorData';
import { selectLibreAgain } from './switchSensor';
import { useCurrentSensorConfiguration } from './useCurrentSensorConfiguration';
import { useSensorLink } from './useSensorLink';
import { useSensorStatus } from './useSensorStatus';
import { useShowJunctionLibreViewOnboarding } from './useShowJunctionLibreViewOnboarding';

/** The readings that a partner takes from the member's LibreView account. */
export function useJunctionLibreViewGlucoseSource(): GlucoseSource {
  const configuration = useCurrentSensorConfiguration();
  const status = useSensorStatus();
  // Just after a change of sensor the status is still that of the account before.
  const isInactive = status?.active === false && !status.vendor?.startsWith('dexcom');
  const { openOnboarding: connect } = useShowJunctionLibreViewOnboarding();
  const run = useCallback(
    async (trigger: SensorRefreshTrigger = 'auto') => {
      // The backend collects from an account again only once it has been chosen again.
      if (isInactive) await selectLibreAgain();
      return refreshSensorData(trigger, configuration);
    },
    [configuration, isInactive],
  );
  const link = useSensorLink(run);
  return useMemo(
    () => ({ ...link, isBiosensor: false, isG7: false, connect, onboard: connect }),
    [connect, link],
  );
}
