import { useEffect } from 'react';

import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';

import { useRefreshGlucoseThenDailyData } from './useRefreshGlucoseThenDailyData';

/** Asks for new readings when the app opens, at each return to it, and when the member changes the sensor. */
export function AutoRefreshHealthDataManager() {
  const { refreshData } = useRefreshGlucoseThenDailyData();
  const isDrawn = useIsDrawn();
  useEffect(() => {
    if (isDrawn) void refreshData('user_app_focus');
  }, [isDrawn, refreshData]);
  useDoOnAppForegrounded(() => void refreshData('user_app_focus'));
  return null;
}
