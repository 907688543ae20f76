/*
 * Provides a stable function that opens a log's page by its id. The type is used only to set a
 * performance mark for food logs, before the navigation starts.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';

export function useNavigateToEntryDetail() {
  const navigation = useNavigation();
  return useCallback(
    (id: string, type: string) => {
      if (isAnyFoodLogType(type)) performanceMark(PERFORMANCE_MARK.NAVIGATE_TO_MEAL_REVIEW);
      navigation.navigate('EntryDetail', { id });
    },
    [navigation],
  );
}
