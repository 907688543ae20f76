/*
 * Gives a screen the value of one flag and tells the monitoring service about it later, when the
 * app is idle.
 */
import { useEffect } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { runWhenIdle } from '@/lib/runWhenIdle';
import { monitoring } from '@/platform/monitoring';

import { useFeatureFlags } from './FeatureFlagsContext';
import type { FlagKey, FlagValue } from './flagFallbacks';

/**
 * A failure is logged and goes no further, so a screen does not break over a report.
 */
function report(featureFlag: FlagKey, evaluatedValue: FlagValue): void {
  try {
    monitoring.recordFlag(featureFlag, evaluatedValue);
  } catch (error) {
    logger.error('[featureFlagEvaluationSideEffects] Error sending feature flag evaluation to Datadog', {
      featureFlag,
      evaluatedValue,
      error,
    });
  }
}

/** The flag's value for this member. The monitoring service hears which one a screen worked with. */
export function useFeatureFlag(key: FlagKey): FlagValue {
  const value = useFeatureFlags()[key];
  // Reports anew when the key or the value changes, not at each render.
  useEffect(() => runWhenIdle(() => report(key, value)), [key, value]);
  return value;
}
