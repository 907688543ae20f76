/**
 * Spreads ticks evenly between the lowest and the highest value within the limits, rounds them to
 * tens and drops those too close to the tick before. Values from 82 to 171 within 40 and 300 give
 * 80, 130 and 170.
 */
const TICK_UNIT = 10;
const LEAST_DISTANCE = 20;

interface Options {
  metrics: readonly { value?: number | null }[];
  numberOfTicks?: number;
  minValue: number;
  maxValue: number;
}

/** The levels to write on the vertical axis of a glucose chart, chosen from the data on view. */
export function calculateYAxisValuesToShow({ metrics, numberOfTicks = 3, minValue, maxValue }: Options) {
  let [lowest, highest] = [Infinity, -Infinity];
  for (const { value } of metrics) {
    if (typeof value !== 'number' || Number.isNaN(value)) continue;
    lowest = Math.min(lowest, value);
    highest = Math.max(highest, value);
  }
  // Without a usable value lowest is still Infinity, so the limits and their midpoint serve
  // instead.
  if (lowest > highest) return [minValue, Math.round((minValue + maxValue) / 2), maxValue];
  const from = Math.max(lowest, minValue);
  const step = (Math.min(highest, maxValue) - from) / (numberOfTicks - 1);
  const ticks = Array.from({ length: numberOfTicks }, (_, index) => {
    const rounded = Math.round((from + index * step) / TICK_UNIT) * TICK_UNIT;
    return Math.min(Math.max(rounded, minValue), maxValue);
  });
  // The last tick stays however close it is: values from 100 to 110 give 100, 110, 110, of which
  // 100 and the last 110 remain.
  return ticks.filter((tick, index) => {
    const before = ticks[index - 1];
    return before === undefined || index === numberOfTicks - 1 || Math.abs(tick - before) >= LEAST_DISTANCE;
  });
}
