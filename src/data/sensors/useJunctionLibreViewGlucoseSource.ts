import { useCallback, useMemo } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';

import { SwitchSensor } from './graphql/SwitchSensor';
import type { GlucoseSource, SensorRefreshTrigger } from './GlucoseSource';
import { refreshSensorData } from './refreshSensorData';
import { useCurrentSensorConfiguration } from './useCurrentSensorConfiguration';
import { useSensorLink } from './useSensorLink';
import { useSensorStatus } from './useSensorStatus';
import { useShowJunctionLibreViewOnboarding } from './useShowJunctionLibreViewOnboarding';

const LIBRE = { manufacturer: 'abbott', model: 'freestyle_libre3', connection: 'junction' };

/** The readings that a partner takes from the member's LibreView account. */
export function useJunctionLibreViewGlucoseSource(): GlucoseSource {
  const configuration = useCurrentSensorConfiguration();
  const isInactive = useSensorStatus()?.active === false;
  const { openOnboarding: connect } = useShowJunctionLibreViewOnboarding();
  const run = useCallback(
    async (trigger: SensorRefreshTrigger = 'auto') => {
      // The backend collects from an account again only once it has been chosen again.
      if (isInactive)
        await unlessRefused(cacheClient.mutate({ mutation: SwitchSensor, variables: { input: LIBRE } }));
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
