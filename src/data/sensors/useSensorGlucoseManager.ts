import { createContext, use } from 'react';

import type { GlucoseSource } from './GlucoseSource';

export const SensorGlucoseManagerContext = createContext<GlucoseSource | null | undefined>(undefined);

/** The source of the member's readings; null without a sensor. */
export function useSensorGlucoseManager(): GlucoseSource | null {
  const source = use(SensorGlucoseManagerContext);
  if (source === undefined) throw new Error('useSensor must be used within a SensorProvider');
  return source;
}
