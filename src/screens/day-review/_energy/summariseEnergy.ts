/*
 * Reduces a day's ratings to an overall average, a trend against the day before, figures for three
 * parts of the day, and one sentence. The average and the parts are worked out first, because the
 * choice of the sentence builds on both.
 */
import { getHours } from 'date-fns/getHours';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';

import { averageOf } from './averageOf';
import { type EnergySources, findKeyInsight } from './findKeyInsight';

export interface PartOfDay {
  title: string;
  average?: number;
  /** The lowest and the highest rating, where they differ. */
  range?: [low: number, high: number];
}

export interface DayReviewEnergySummary {
  overallAverage: number;
  trend?: 'up' | 'down' | 'same';
  partsOfDay: PartOfDay[];
  keyInsight?: string;
}

const PARTS_OF_DAY = [
  { title: 'Morning', from: 0, to: 12 },
  { title: 'Afternoon', from: 12, to: 17 },
  { title: 'Evening', from: 17, to: 24 },
];
/** A smaller difference between two days means nothing. */
const NOTABLE = 0.25;

function compare(today: number, before: readonly CheckInResponse[]): DayReviewEnergySummary['trend'] {
  // Without ratings the day before there is no trend, which is not the same as 'same'.
  if (!before.length) return undefined;
  const difference = today - averageOf(before);
  // 3.2 after 3.0 is 'same', while 3.25 after 3.0 is 'up'.
  if (Math.abs(difference) < NOTABLE) return 'same';
  return difference > 0 ? 'up' : 'down';
}

/** What the energy ratings of a day come to. The day has one at least. */
export function summariseEnergy(sources: EnergySources): DayReviewEnergySummary {
  const { checkIns, previousCheckIns } = sources;
  const overallAverage = averageOf(checkIns);
  const partsOfDay = PARTS_OF_DAY.map(({ title, from, to }): PartOfDay => {
    const ofPart = checkIns.filter(({ timestamp }) => {
      const hour = getHours(timestamp);
      // The end hour is excluded, so a rating at 12:00 falls in the afternoon alone.
      return from <= hour && hour < to;
    });
    // An empty part keeps its title and its place; the minimum of no answers would be Infinity.
    if (!ofPart.length) return { title };
    const answers = ofPart.map(({ answer }) => answer);
    const range: [number, number] = [Math.min(...answers), Math.max(...answers)];
    return { title, average: averageOf(ofPart), ...(range[0] < range[1] && { range }) };
  });
  return {
    overallAverage,
    trend: compare(overallAverage, previousCheckIns),
    partsOfDay,
    keyInsight: findKeyInsight(sources, overallAverage, partsOfDay),
  };
}
