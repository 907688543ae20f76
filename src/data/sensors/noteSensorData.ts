import { getMostRecentGlucoseQuery } from '@/data/glucose/glucoseQueries';
import { REAL_GLUCOSE_KINDS } from '@/data/glucose/UiGlucose';

import { useLibreConnection } from './useLibreConnection';

/** A member of whom the phone has measured readings is not new to sensors. */
export async function noteSensorData(): Promise<void> {
  const { hasData, setHasData } = useLibreConnection.getState();
  if (hasData) return;
  const readings = await getMostRecentGlucoseQuery(REAL_GLUCOSE_KINDS).fetch();
  if (readings.length > 0) setHasData(true);
}
