/*
 * Runs the hooks for all three roads of readings at each render and hands one of their results, or
 * null, down the tree through context. The `connection` of the member's sensor configuration is
 * the key that chooses among them.
 */
import type { ReactNode } from 'react';

import type { GlucoseSource } from './GlucoseSource';
import { useCurrentSensorConfiguration } from './useCurrentSensorConfiguration';
import { useDeviceHealthGlucoseSource } from './useDeviceHealthGlucoseSource';
import { useDexcomOAuthGlucoseSource } from './useDexcomOAuthGlucoseSource';
import { useJunctionLibreViewGlucoseSource } from './useJunctionLibreViewGlucoseSource';
import { SensorGlucoseManagerContext } from './useSensorGlucoseManager';

/** Gives every screen the source that fits the sensor which the member wears. */
export function SensorGlucoseManagerProvider({ children }: { children: ReactNode }) {
  const connection = useCurrentSensorConfiguration()?.connection;
  // All three hooks run whatever the connection is, because React needs the same hooks in the same
  // order at each render.
  const dexcom = useDexcomOAuthGlucoseSource();
  const libre = useJunctionLibreViewGlucoseSource();
  const phone = useDeviceHealthGlucoseSource();
  const sources: Record<string, GlucoseSource | undefined> = {
    dexcom_oauth: dexcom,
    junction: libre,
    mobile: phone,
  };
  // A connection without an entry above gives null, so whoever reads the context must cope with
  // having no source.
  return (
    <SensorGlucoseManagerContext value={sources[connection ?? ''] ?? null}>
      {children}
    </SensorGlucoseManagerContext>
  );
}
