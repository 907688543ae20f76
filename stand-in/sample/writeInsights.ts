import { isMeal } from './logRecord';
import type { ScoredZone } from './scoredZones';

const DELAY_MS = 10_000;

/** A few words on each meal, ten seconds after its score. */
export const insightsOnMeals = (zones: ScoredZone[], dateOf: (time: number) => string) =>
  zones.flatMap(({ range, stats, logs, updatedAt }) => {
    const meal = logs.find(isMeal);
    if (!meal || !stats?.score || stats.glucoseDelta === undefined) return [];
    const createdAt = Math.max(range[1], meal.createdAt) + DELAY_MS;
    const name = meal.title || 'This meal';
    const calm = stats.glucoseDelta < 30;
    return {
      id: `insight-${meal.pubId}`,
      type: 'MEAL_REVIEW',
      title: calm ? 'A gentle response' : 'A quick rise',
      description: `${name} raised your glucose by ${stats.glucoseDelta} mg/dL, to ${stats.peak}. ${
        calm
          ? 'Your body handled it well.'
          : 'A walk after the meal, or more protein and fiber in it, softens the rise.'
      }`,
      logId: meal.pubId,
      zoneId: null,
      clientDate: dateOf(meal.timestamp),
      createdAt,
      updatedAt: Math.max(createdAt, updatedAt),
      deletedAt: null,
    };
  });
