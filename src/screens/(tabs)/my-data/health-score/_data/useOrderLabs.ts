import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { HEALTH_SCORE_CONSTANTS } from '@/data/health-score/healthScoreConstants';

/** Gives the function that shows the More tab and then opens the labs screen in it. */
export function useOrderLabs(): () => void {
  const { navigate } = useNavigation();
  return useCallback(() => {
    navigate('MainTabs', { screen: 'MoreTab' });
    setTimeout(
      () => navigate('MainTabs', { screen: 'MoreTab', params: { screen: 'MetabolicPanelHome' } }),
      HEALTH_SCORE_CONSTANTS.TAB_NAVIGATION_DELAY_MS,
    );
  }, [navigate]);
}
