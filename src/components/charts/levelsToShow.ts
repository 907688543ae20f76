import type { ChartValueScale } from './chartScales';

/** The given levels, else round ones without 0. */
export const levelsToShow = (
  y: ChartValueScale,
  given: readonly number[] | undefined,
  numberOfTicks: number,
) => given ?? y.ticks(numberOfTicks).filter((value) => value !== 0);
