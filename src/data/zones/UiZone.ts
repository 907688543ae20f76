import type { UiEntry } from '@/data/entries/UiEntry';

/** The backend's figures of a zone. One that it has not worked out is absent. */
export interface UiZoneStats {
  /** The backend may still change the zone. */
  mayUpdate?: boolean;
  /** On the scale of its version; `formatZoneScore` gives the one to show. */
  score?: number;
  scoreVersion?: number;
  /** The rise over the zone, in mg/dL. */
  glucoseDelta?: number;
  avg?: number;
  /** In minutes. */
  timeAboveRange?: number;
  peak?: number;
  glucoseDeltaScore?: number;
  glucoseAverageScore?: number;
  glucoseAreaUnderCurveScore?: number;
  glucoseSlopeScore?: number;
  sumProtein?: number;
  sumFiber?: number;
  sumCarbs?: number;
  sumMonounsaturatedFat?: number;
  sumTransFat?: number;
  sumPolyunsaturatedFat?: number;
  proteinScoreImpact?: number;
  fiberScoreImpact?: number;
  carbsScoreImpact?: number;
  healthyFatsScoreImpact?: number;
  unhealthyFatsScoreImpact?: number;
  macrosScore?: number;
  microNutrientsImpact?: number;
  highlyProcessedImpact?: number;
  seedOilsImpact?: number;
  attributesScore?: number;
}

/** The glucose response around one or more logs, as every screen reads it. */
export interface UiZone {
  id: string;
  userId: null;
  range: [start: number, end: number];
  stats: UiZoneStats;
  /** Newest first. */
  entries: UiEntry[];
  updatedAt?: number;
}
