import type { TrendMetric } from '@/data/gql/enums';

/** A screen that suggests articles, as articles name it. */
export type RelatedAppScreenTag =
  | `MY-DATA-${TrendMetric}`
  | `PROGRAMS-${'GLP1' | 'GLUCOSE-HEALTH' | 'HEART-HEALTH' | 'WEIGHT-CHANGE'}`
  | 'SENSOR-MENU'
  | 'ZONE-REVIEW';
