/*
 * Sorts the figures in a zone's stats into groups that can be listed: glucose parts as pairs of
 * input type and score, macros with grams and impact, attributes with impact alone.
 */
import { ScoreInputType } from './ScoreInputType';
import type { UiZoneStats } from './UiZone';

export interface ScoreContributor {
  label: string;
  /** How it moved the score, up or down. */
  impact?: number;
}

export interface MacroContributor extends ScoreContributor {
  grams?: number;
}

/** The parts of the glucose response, from 0 to 1, the best. */
export const getGlucoseContributors = (stats: UiZoneStats) =>
  [
    [ScoreInputType.GLUCOSE_DELTA, stats.glucoseDeltaScore],
    [ScoreInputType.GLUCOSE_SLOPE, stats.glucoseSlopeScore],
    [ScoreInputType.GLUCOSE_AREA_UNDER_CURVE, stats.glucoseAreaUnderCurveScore],
  ] as const;

/**
 * A row stays in the list even when its figures are missing. Unhealthy Fats adds two sums and
 * counts a missing one as 0: 2 of polyunsaturated and no trans fat give 2, and neither gives 0,
 * where the other rows would have no grams.
 */
export const getMacroContributors = (stats: UiZoneStats): MacroContributor[] => [
  { label: 'Carbs', grams: stats.sumCarbs, impact: stats.carbsScoreImpact },
  { label: 'Protein', grams: stats.sumProtein, impact: stats.proteinScoreImpact },
  { label: 'Fiber', grams: stats.sumFiber, impact: stats.fiberScoreImpact },
  { label: 'Healthy Fats', grams: stats.sumMonounsaturatedFat, impact: stats.healthyFatsScoreImpact },
  {
    label: 'Unhealthy Fats',
    grams: (stats.sumPolyunsaturatedFat ?? 0) + (stats.sumTransFat ?? 0),
    impact: stats.unhealthyFatsScoreImpact,
  },
];

export const getAttributeContributors = (stats: UiZoneStats): ScoreContributor[] => [
  { label: 'Micro Nutrients', impact: stats.microNutrientsImpact },
  { label: 'Highly Processed', impact: stats.highlyProcessedImpact },
  { label: 'Seed Oils', impact: stats.seedOilsImpact },
];
