import { haveSameUnit } from '@/data/labs/enrichBiomarkerResults';
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { labStatusOf } from '@/data/labs/labStatusOf';

export interface BiomarkerChartPoint {
  /** Milliseconds. */
  date: number;
  value: number;
  status: ReturnType<typeof labStatusOf>;
}

/** Imported records may carry a date that nobody filled in. */
const FIRST_YEAR = 1991;
const MARGIN = 0.1;

const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

/** The results in the unit of the latest one as points, oldest first, and the values between which the chart runs. */
export function getBiomarkerChartData(
  latest: EnrichedBiomarkerResult,
  results: readonly EnrichedBiomarkerResult[],
) {
  const { definition, labLowerBound, labUpperBound } = latest;
  const historicalData = results
    .filter((result) => result.hasNumericValue && haveSameUnit(result, latest))
    .map((result): BiomarkerChartPoint => ({
      date: Date.parse(result.timestamp),
      value: result.value,
      status: labStatusOf(result),
    }))
    .filter(({ date }) => new Date(date).getFullYear() >= FIRST_YEAR)
    .sort((one, other) => one.date - other.date);

  const values = historicalData.map(({ value }) => value);
  const shown = definition.presentationRange;
  const candidates = [shown?.from, shown?.to, labLowerBound, labUpperBound, ...values].filter(isNumber);
  // Without a single dated result there may be no number at all.
  let low = candidates.length ? Math.min(...candidates) : 0;
  let high = candidates.length ? Math.max(...candidates) : 0;
  if (low === high) [low, high] = [0.9 * Math.abs(low), 1.1 * Math.abs(high)];
  const margin = MARGIN * (high - low);
  const smallest = Math.min(...values);
  const largest = Math.max(...values);
  const chartMin = smallest <= low ? smallest - margin : low;
  const top = largest >= high ? largest + margin : high;
  return {
    historicalData,
    chartBounds: {
      chartMin,
      chartMax: top === shown?.to ? top : Math.ceil(top),
      optimalRangeMin: labLowerBound ?? chartMin,
      optimalRangeMax: labUpperBound ?? top,
    },
  };
}

const WEEK_MS = 7 * 86_400_000;

/** From some time before the first point until some after the last. */
export function getTimeDomain(points: readonly BiomarkerChartPoint[]): [min: number, max: number] {
  const first = points[0]?.date ?? Date.now();
  const last = points.at(-1)?.date ?? first;
  const margin = points.length ? Math.max(MARGIN * (last - first), WEEK_MS) : 0;
  return [first - margin, last + margin];
}
