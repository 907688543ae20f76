import type { UiZone } from '@/data/zones/UiZone';

import type { MealScoreConfig } from './mealScores';

/** The least zone with which the zone's badge draws the score of a meal. A meal without one has none. */
export function createMockZoneFromMeal(meal: MealScoreConfig): UiZone | null {
  const { glucoseScore, glucoseScoreMayUpdate: mayUpdate, name: title, timestamp = Date.now() } = meal;
  if (!glucoseScore || glucoseScore < 0) return null;
  return {
    id: 'mock-zone',
    userId: null,
    range: [timestamp, timestamp],
    stats: { score: glucoseScore, scoreVersion: 2, mayUpdate },
    entries: [
      {
        id: 'mock-entry',
        state: 'active',
        type: 'FOOD',
        machineState: 'COMPLETE',
        title,
        timestamp,
        endTimestamp: null,
        imageKey: null,
        isExcludedFromZone: false,
        isExcludedFromGlucoseStats: false,
        aiDetectionMealDescription: null,
      },
    ],
  };
}
