/*
 * Offers the onboarding steps as a stack that is shown while the start-up machine is in one of two
 * states. The steps are listed in an array of named entries, which stackOf turns into the Steps
 * component. The exported component places Steps within the check of the state, and the entries
 * share options that hide the header and turn off the swipe back.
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

import type { RouteList } from './RouteList';
import { stackOf } from './stackOf';

// Only the machine behind the steps moves between them.
const options = { headerShown: false, gestureEnabled: false };

/**
 * Names are checked against SoftwareOnlyOnboardingRoutes, so a misspelt one fails to compile. An
 * array type cannot tell that a step is absent or listed twice, so compare the list with the
 * routes when either changes.
 */
const routes: RouteList<SoftwareOnlyOnboardingRoutes> = [
  { name: 'SoftwareOnlyWelcome', getComponent: () => SoftwareOnlyWelcome, options },
  { name: 'DemographicsWelcome', getComponent: () => DemographicsWelcome, options },
  { name: 'SoftwareOnlySexAtBirth', getComponent: () => SoftwareOnlySexAtBirth, options },
  { name: 'SoftwareOnlyHeight', getComponent: () => SoftwareOnlyHeight, options },
  { name: 'SoftwareOnlyWeightCurrent', getComponent: () => SoftwareOnlyWeight, options },
  { name: 'OnboardingHabitSetup', getComponent: () => OnboardingHabitSetup, options },
  { name: 'HabitSelection', getComponent: () => OnboardingHabitSelection, options },
];
/**
 * Kept at module level so that its identity stays the same between renders; a new component type
 * would make React discard the open steps.
 */
const Steps = stackOf(undefined, () => routes);

/** The steps of a new member, and those in which others change their answers. */
export const SoftwareOnlyOnboarding = () => (
  <OnlyForStartUpState states={['Onboarding', 'EditingDemographics']}>
    <Steps />
  </OnlyForStartUpState>
);
