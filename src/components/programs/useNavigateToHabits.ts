import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { ProgramType } from '@/data/gql/enums';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import type { NowRoutes } from '@/navigation/core/routes';

/** Opens a screen of Today's stack, from whatever tab. */
export function useNavigateToNowTab() {
  const navigation = useNavigation();
  return useCallback(
    <Name extends keyof NowRoutes>(screen: Name, params?: NowRoutes[Name]) =>
      navigation.navigate('MainTabs', {
        screen: 'NowTab',
        params: { screen, params, initial: false } as never,
      }),
    [navigation],
  );
}

/**
 * Opens the place where the member's habits are chosen: it depends on the program. Or another screen of Today. Until
 * the member is set up, it leads to what is missing.
 */
export function useNavigateToHabits() {
  const navigation = useNavigation();
  const navigateToNowTab = useNavigateToNowTab();
  const programType = useActiveProgram().data?.programType;
  const { isGated, showGateAlert } = useOnboardingNotCompletedGate();
  return useCallback(
    <Name extends keyof NowRoutes>(screen: Name | 'smart' = 'smart', params?: NowRoutes[Name]) => {
      if (isGated) return showGateAlert();
      if (screen !== 'smart') return navigateToNowTab(screen, params);
      if (programType === ProgramType.ExploreMetabolism)
        return navigation.navigate('ProgramFlowModal', { screen: 'ProgramSettings' });
      return navigateToNowTab('ProgramDetails');
    },
    [isGated, navigation, navigateToNowTab, programType, showGateAlert],
  );
}
