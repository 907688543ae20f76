/*
 * Opens an entry's detail screen by its id. The type is not passed on: it only decides whether the
 * mark for food is set, just before the navigation starts.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';

import { getStickyLogTypeForHealthLogType } from './stickyLogging';

export function useNavigateToEntryDetail() {
  const navigation = useNavigation();
  return useCallback(
    (id: string, type: string) => {
      if (getStickyLogTypeForHealthLogType(type) === 'food')
        performanceMark(PERFORMANCE_MARK.NAVIGATE_TO_MEAL_REVIEW);
      navigation.navigate('EntryDetail', { id });
    },
    [navigation],
  );
}
