import { useEffect } from 'react';

import { useSession } from '@/data/session/useSession';
import { logger } from '@/lib/instrumentation/logger';
import { buildNumber } from '@/platform/appVersion';
import { deviceModel } from '@/platform/device';

/** What took longer was interrupted, for example by a phone that slept. */
const LONGEST_MS = 120_000;

function report(measure: PerformanceEntry): void {
  const { name, duration } = measure;
  if (duration <= 0 || duration >= LONGEST_MS) return;
  logger.info(`[Performance] [${name}]`, {
    name,
    measurement: name,
    duration,
    platform: 'android',
    deviceId: deviceModel,
    isLoggedIn: true,
    buildNumber,
    logType: 'performance',
    ...('detail' in measure && typeof measure.detail === 'object' && measure.detail),
  });
}

/** Logs how long the start and the first steps took, also what was measured before Today was on screen. */
export function useReportStartupPerformance(): void {
  const isMember = useSession(({ loggedIn, disclaimed }) => loggedIn && disclaimed);
  useEffect(() => {
    if (!isMember || typeof PerformanceObserver === 'undefined') return;
    const observer = new PerformanceObserver((list) => {
      const names = new Set<string>();
      for (const measure of list.getEntries()) {
        if (!names.has(measure.name)) report(measure);
        names.add(measure.name);
      }
    });
    observer.observe({ type: 'measure', buffered: true });
    return () => observer.disconnect();
  }, [isMember]);
}
