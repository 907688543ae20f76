import { MINUTE_MS } from '@/lib/dateHelper/units';

import type { UiGlucose } from './UiGlucose';

export type GlucoseSentiment = 'positive' | 'warning' | 'negative';

/** How far back the trend is read. */
const WINDOW = 15 * MINUTE_MS;
/** In mg/dL a minute. */
const STEEP = 1.25;
const STEEPEST_SHOWN = 2;
const DEGREES = 45;

/** In mg/dL a minute; flat where a minute has not passed yet. */
function getSlope(readings: readonly UiGlucose[], latest: UiGlucose): number {
  const first = readings.find(({ time }) => time >= latest.time - WINDOW) ?? latest;
  const minutes = Math.trunc((latest.time - first.time) / MINUTE_MS);
  return minutes ? (latest.value - first.value) / minutes : 0;
}

function getSentiment(value: number, isSteep: boolean): GlucoseSentiment {
  if (value > 140 || value < 55) return 'negative';
  if (value > 110) return isSteep ? 'negative' : 'warning';
  return value < 70 || isSteep ? 'warning' : 'positive';
}

/** The newest of the readings, how good it is, and where an arrow points that rises with the glucose. */
export function getGlucoseCurveProps(readings: readonly UiGlucose[]) {
  const latest = readings.at(-1);
  if (!latest) return null;
  const slope = getSlope(readings, latest);
  const shown = Math.min(Math.max(slope, -STEEPEST_SHOWN), STEEPEST_SHOWN);
  return {
    latest,
    rotation: `${0 - shown * DEGREES}deg`,
    sentiment: getSentiment(latest.value, Math.abs(slope) >= STEEP),
  };
}
