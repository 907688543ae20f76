import { useEffect } from 'react';

import { noticeHealthPermissions } from '@/data/health/noticeHealthPermissions';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';
import { logger } from '@/lib/instrumentation/logger';

import { useRefreshGlucoseThenDailyData } from './useRefreshGlucoseThenDailyData';

const CALLER = '[useRefreshGlucoseThenDailyData]';
const WORK = 'refreshing glucose then daily data';

/**
 * Asks for new readings when the app opens, at each return to it, and when the member changes the sensor or what the app
 * may read.
 */
export function AutoRefreshHealthDataManager() {
  const { refreshData } = useRefreshGlucoseThenDailyData();
  const isDrawn = useIsDrawn();
  useEffect(() => {
    if (!isDrawn) return;
    logger.info(`${CALLER} Initial mount or health permissions given - ${WORK}`);
    void refreshData('user_app_focus');
  }, [isDrawn, refreshData]);
  useEffect(() => {
    if (isDrawn) void noticeHealthPermissions();
  }, [isDrawn]);
  useDoOnAppForegrounded(() => {
    void noticeHealthPermissions();
    logger.info(`${CALLER} App came to the foreground - ${WORK}`);
    void refreshData('user_app_focus');
  });
  return null;
}
