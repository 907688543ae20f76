/*
 * Puts the onboarding steps into one stack and shows it for two states of the start-up machine.
 * The routes map ties each step's name to its screen and shares one set of options, without header
 * or swipe back. stackOf turns that map into the Steps component, which the exported component
 * wraps in the check of the state.
 */
import { OnlyForStartUpState } from '@/data/start-up/OnlyForStartUpState';
import type { SoftwareOnlyOnboardingRoutes } from '@/navigation/core/routes';
import { DemographicsWelcome } from '@/screens/software-only-onboarding/DemographicsWelcome';
import { OnboardingHabitSelection } from '@/screens/software-only-onboarding/OnboardingHabitSelection';
import { OnboardingHabitSetup } from '@/screens/software-only-onboarding/OnboardingHabitSetup';
import { SoftwareOnlyHeight } from '@/screens/software-only-onboarding/SoftwareOnlyHeight';
import { SoftwareOnlySexAtBirth } from '@/screens/software-only-onboarding/SoftwareOnlySexAtBirth';
import { SoftwareOnlyWeight } from '@/screens/software-only-onboarding/SoftwareOnlyWeight';
import { SoftwareOnlyWelcome } from '@/screens/software-only-onboarding/SoftwareOnlyWelcome';

import type { Screens } from './Screens';
import { stackOf } from './stackOf';

// Only the machine behind the steps moves between them.
const options = { headerShown: false, gestureEnabled: false };

/**
 * The type demands an entry for each route in SoftwareOnlyOnboardingRoutes, so a step added there
 * fails to compile until it has a screen here. Some keys differ from their components:
 * SoftwareOnlyWeightCurrent opens SoftwareOnlyWeight.
 */
const routes: Screens<SoftwareOnlyOnboardingRoutes> = {
  SoftwareOnlyWelcome: { getComponent: () => SoftwareOnlyWelcome, options },
  DemographicsWelcome: { getComponent: () => DemographicsWelcome, options },
  SoftwareOnlySexAtBirth: { getComponent: () => SoftwareOnlySexAtBirth, options },
  SoftwareOnlyHeight: { getComponent: () => SoftwareOnlyHeight, options },
  SoftwareOnlyWeightCurrent: { getComponent: () => SoftwareOnlyWeight, options },
  OnboardingHabitSetup: { getComponent: () => OnboardingHabitSetup, options },
  HabitSelection: { getComponent: () => OnboardingHabitSelection, options },
};
/**
 * Made once, outside the component. Made while rendering, it would be a new component type each
 * time, and React would mount the steps afresh.
 */
const Steps = stackOf(undefined, () => routes);

/** The steps of a new member, and those in which others change their answers. */
export const SoftwareOnlyOnboarding = () => (
  <OnlyForStartUpState states={['Onboarding', 'EditingDemographics']}>
    <Steps />
  </OnlyForStartUpState>
);
