import type { SupportedTargetMetricType } from '@/data/gql/enums';

import { formatTarget } from './formatTarget';
import { PERIOD_MAPPING } from './habitMetrics';

/** "150 g / day" */
export const describeTarget = (metric: SupportedTargetMetricType, target: number): string =>
  `${formatTarget(metric, target)} / ${PERIOD_MAPPING[metric]}`;
