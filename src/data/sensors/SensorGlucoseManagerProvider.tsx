import type { ReactNode } from 'react';

import { useCurrentSensorConfiguration } from './useCurrentSensorConfiguration';
import { useDexcomOAuthGlucoseSource } from './useDexcomOAuthGlucoseSource';
import { useJunctionLibreViewGlucoseSource } from './useJunctionLibreViewGlucoseSource';
import { SensorGlucoseManagerContext } from './useSensorGlucoseManager';

/** Gives every screen the source that fits the sensor which the member wears. */
export function SensorGlucoseManagerProvider({ children }: { children: ReactNode }) {
  const connection = useCurrentSensorConfiguration()?.connection;
  const dexcom = useDexcomOAuthGlucoseSource();
  const libre = useJunctionLibreViewGlucoseSource();
  const source = connection === 'dexcom_oauth' ? dexcom : connection === 'junction' ? libre : null;
  return <SensorGlucoseManagerContext value={source}>{children}</SensorGlucoseManagerContext>;
}
