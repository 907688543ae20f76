import { HealthArea } from '@/data/gql/enums';

export const HEALTH_SCORE_CONSTANTS = {
  /** From then on the screen suggests a new test. */
  OLD_RESULTS_THRESHOLD_MONTHS: 6,
  /** From then on the card of My Data says how old the results are. */
  STALE_RESULTS_WARNING_MONTHS: 2,
  MAX_PRIORITY_AREAS_DISPLAY: 3,
  EXPAND_ANIMATION_DURATION_MS: 300,
  /** The More tab needs that long to show before a screen can open in it. */
  TAB_NAVIGATION_DELAY_MS: 800,
  /** A biomarker below it is critical. */
  CRITICAL_SCORE_THRESHOLD: 40,
  HEALTHY_SCORE_THRESHOLD: 80,
} as const;

export const HEALTH_AREA_LABELS: Readonly<Record<HealthArea, string>> = {
  [HealthArea.Metabolic]: 'Metabolic',
  [HealthArea.Heart]: 'Heart',
  [HealthArea.Liver]: 'Liver',
  [HealthArea.Kidney]: 'Kidney',
  [HealthArea.Blood]: 'Blood',
  [HealthArea.Hormonal]: 'Hormonal',
  [HealthArea.Micronutrients]: 'Micronutrients',
};

/** An area that the app does not know yet shows under the backend's name. */
export const getHealthAreaLabel = (area: HealthArea): string => HEALTH_AREA_LABELS[area] ?? area;
