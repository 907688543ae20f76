/*
 * Holds the score's range and colours, and turns a stability into a randomised change of the line.
 */
import { scaleLinear } from 'd3-scale';

import type { LineChange } from '@/components/glucose-line/createChartDriver';

export const INITIAL_SCORE = 99;
export const BASE_SCORE = 85;
export const SLIDER_MIN_VALUE = 60;
export const SLIDER_MAX_VALUE = 99;

export const SCORE_STOPS = [60, 80, 100];
export const SCORE_COLORS = ['#FFBDC7', '#E2E3B8', '#3CD3B8'];

/**
 * Clamped, so a stability outside 60 to 99 gets the value of the nearer end.
 */
const by = (...range: [number, number, number]) =>
  scaleLinear([SLIDER_MIN_VALUE, 80, SLIDER_MAX_VALUE], range).clamp(true);
const spikeOf = by(220, 100, 1);
const decayOf = by(10, 5, 1);
const crashOf = by(20, 5, 1);

/** How the line moves at such a stability: the lower it is, the higher and deeper. */
export function getChangeAt(stability: number): LineChange {
  // Adds less than 100 - stability: at 80 the spike is 100 plus up to 20, at 99 it is 1 plus less
  // than 1.
  const vary = (base: number) => base + Math.random() * (100 - stability);
  const delta = vary(spikeOf(stability));
  return {
    delta,
    min: delta - 5,
    max: delta + 5,
    decay: vary(decayOf(stability)),
    crash: vary(crashOf(stability)),
  };
}
