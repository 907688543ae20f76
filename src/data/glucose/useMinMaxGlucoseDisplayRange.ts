import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import {
  type GlucoseDisplayRange,
  LOWERED_GLUCOSE_DISPLAY_RANGE,
  MIN_MAX_GLUCOSE_DISPLAY_RANGE,
} from './glucoseDisplayRange';

/** Always one of the same two records, so it can stand among the inputs of an effect. */
export const useMinMaxGlucoseDisplayRange = (): GlucoseDisplayRange =>
  useFeatureFlag('stelo_display_floor_55_enabled_20260917')
    ? LOWERED_GLUCOSE_DISPLAY_RANGE
    : MIN_MAX_GLUCOSE_DISPLAY_RANGE;
