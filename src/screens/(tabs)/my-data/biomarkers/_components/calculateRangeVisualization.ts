import type { BiomarkerDefinition, BiomarkerResult } from '@/data/labs/labRecords';

/** Positions are shares of the bar's width, in percent. */
export interface RangeVisualizationResult {
  hasNumericRange: boolean;
  valuePosition: number;
  optimalStartPosition: number;
  optimalEndPosition: number;
  rangeStart: number | null;
  rangeEnd: number | null;
}

const EDGE = 0.1;
const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));

/** Where a value lies on a bar that shows the lab's range. A bound of 0 leaves that side open. */
export function calculateRangeVisualization(
  lower: BiomarkerResult['labLowerBound'],
  upper: BiomarkerResult['labUpperBound'],
  value: number,
  presentationRange?: BiomarkerDefinition['presentationRange'],
): RangeVisualizationResult {
  if (!lower && !upper) {
    return {
      hasNumericRange: false,
      valuePosition: 50,
      optimalStartPosition: 10,
      optimalEndPosition: 90,
      rangeStart: null,
      rangeEnd: null,
    };
  }
  const scale = [presentationRange?.from, presentationRange?.to, lower, upper, value].filter(
    (number): number is number => typeof number === 'number' && !Number.isNaN(number),
  );
  let min = Math.min(...scale);
  let max = Math.max(...scale);
  if (min === max) [min, max] = [0.9 * Math.abs(value), 1.1 * Math.abs(value)];
  const margin = EDGE * (max - min);
  // Neither the value nor the end of an open range is drawn on the very edge.
  let start = value <= min ? value - margin : min;
  let end = value >= max ? value + margin : max;
  if (!lower && upper && upper <= start) start -= margin;
  if (!upper && lower && lower >= end) end += margin;

  const position = (number: number) => ((number - start) / (end - start)) * 100;
  return {
    hasNumericRange: true,
    valuePosition: clamp(position(value), 5, 95),
    optimalStartPosition: lower ? clamp(position(lower), 0, 100) : 0,
    optimalEndPosition: upper ? clamp(position(upper), 0, 100) : 100,
    rangeStart: lower,
    rangeEnd: upper,
  };
}
