/*
 * Returns a callback that sets a performance mark and then opens the glucose response of a zone;
 * it keeps its identity while the navigation object stays the same.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';

export function useNavigateToGlucoseResponse() {
  const navigation = useNavigation();
  return useCallback(
    (zoneId: string) => {
      performanceMark(PERFORMANCE_MARK.NAVIGATE_TO_GLUCOSE_RESPONSE);
      navigation.navigate('GlucoseResponse', { zoneId });
    },
    [navigation],
  );
}
