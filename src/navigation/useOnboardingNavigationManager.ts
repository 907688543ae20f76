import { useEffect, useRef } from 'react';
import { matchesState, type StateValue } from 'xstate';

import { useOnboardingTasksV2Enabled } from '@/data/onboarding-tasks/useOnboardingTasksV2Enabled';
import { useShouldWaitForV2Eligibility } from '@/data/onboarding-tasks/useShouldWaitForV2Eligibility';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import { useOnboardingMachine } from '@/data/start-up/useOnboardingMachine';
import { logger } from '@/lib/instrumentation/logger';
import { getCurrentRoute, navigationRef } from '@/navigation/core/navigationRef';
import type { RouteName } from '@/navigation/core/routes';
import { onBackPress } from '@/platform/backPress';

const BACK_TO_SETTINGS_MS = 200;

/** The screen of each step: one of the steps' own stack, or a route beside it. */
const SCREENS: readonly [StateValue, RouteName][] = [
  [{ Intro: 'Welcome' }, 'SoftwareOnlyWelcome'],
  ['HealthkitConnection', 'HealthPermission'],
  ['PushNotifications', 'PushNotifications'],
  [{ Demographics: 'Intro' }, 'DemographicsWelcome'],
  [{ Demographics: 'Sex' }, 'SoftwareOnlySexAtBirth'],
  [{ Demographics: 'Height' }, 'SoftwareOnlyHeight'],
  [{ Demographics: 'Weight' }, 'SoftwareOnlyWeightCurrent'],
  [{ Habits: 'Intro' }, 'OnboardingHabitSetup'],
  [{ Habits: 'Selection' }, 'HabitSelection'],
  ['TideraHealthDisclaimer', 'Disclaimer'],
  ['AllSet', 'OnboardingAllSet'],
];
const BESIDE: readonly RouteName[] = [
  'HealthPermission',
  'PushNotifications',
  'Disclaimer',
  'OnboardingAllSet',
];

const openStep = (screen: RouteName) =>
  navigationRef.dispatch({
    type: 'NAVIGATE',
    payload: BESIDE.includes(screen)
      ? { name: screen }
      : { name: 'SoftwareOnlyOnboarding', params: { screen } },
  });

const openToday = () => navigationRef.navigate('MainTabs', { screen: 'NowTab' });
const openPersonalization = () =>
  navigationRef.navigate('MainTabs', {
    screen: 'MoreTab',
    params: { screen: 'Settings', params: { screen: 'Personalization', initial: false }, initial: false },
  });

/**
 * Shows the screen of the step at which a new member is, or one who changes their answers. New members with set-up
 * tasks see none of them.
 */
export function useOnboardingNavigationManager(): void {
  const machine = useOnboardingMachine();
  const isEditing = useMatchesState('EditingDemographics');
  const hasTasks = useOnboardingTasksV2Enabled();
  const isUndecided = useShouldWaitForV2Eligibility();
  const isActive = isEditing || (!hasTasks && !isUndecided);
  const isOnStep = useRef(false);

  useEffect(() => {
    if (!machine || !isActive) return;
    const follow = ({ status, value }: ReturnType<typeof machine.getSnapshot>) => {
      const screen = SCREENS.find(([state]) => matchesState(state, value))?.[1];
      if (screen) {
        isOnStep.current = true;
        openStep(screen);
      } else if (status === 'done' && isOnStep.current) {
        isOnStep.current = false;
        if (isEditing) setTimeout(openPersonalization, BACK_TO_SETTINGS_MS);
        else openToday();
      } else logger.info('Unhandled onboarding state', { state: JSON.stringify(value) });
    };
    follow(machine.getSnapshot());
    const steps = machine.subscribe(follow);
    // The phone's way back goes one step back too. From the first step there is none. A page over a step closes.
    const stopListening = onBackPress(() => {
      const inFront = getCurrentRoute()?.name;
      if (!SCREENS.some(([, screen]) => screen === inFront)) return false;
      if (isOnStep.current && machine.getSnapshot().can({ type: 'BACK' })) machine.send({ type: 'BACK' });
      return isOnStep.current;
    });
    return () => {
      steps.unsubscribe();
      stopListening();
    };
  }, [isActive, isEditing, machine]);

  // Late flags can tell of the set-up tasks when a step is on view already. Nothing else leads away from it.
  useEffect(() => {
    if (!hasTasks || !isOnStep.current) return;
    isOnStep.current = false;
    openToday();
  }, [hasTasks]);
}
