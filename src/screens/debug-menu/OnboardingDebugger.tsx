/*
 * A column of buttons, each of which pushes one introduction through the navigator. Nothing is
 * kept here: the route name and its params are the whole message, and what the introduction does
 * with them is its own affair.
 */
import { useNavigation } from '@react-navigation/native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';

import { ButtonColumn } from './_components/ButtonColumn';

/** Opens the introductions that a member meets once. */
export function OnboardingDebugger() {
  const { navigate } = useNavigation();
  // Two of the routes are named directly. HabitLoopsOnboarding sits inside the ProgramFlowModal
  // navigator, so it is reached by naming the outer route and passing the inner one as screen,
  // with its own params nested one level deeper.
  return (
    <ScrollingScreenContainer defaultPadding>
      <ButtonColumn>
        <TideraButton
          buttonId="OnboardingDebugger.showStabilityScoreOnboarding"
          onPress={() => navigate('StabilityScoreOnboarding', { debugMode: true })}
          size="medium"
          title="Show Stability Score onboarding"
        />
        <TideraButton
          buttonId="OnboardingDebugger.showDexcomOnboarding"
          onPress={() => navigate('OnboardingDexcomG6', { required: false })}
          size="medium"
          title="Show Dexcom G6 Onboarding"
        />
        <TideraButton
          buttonId="OnboardingDebugger.showHabitLoopsOnboarding"
          onPress={() =>
            navigate('ProgramFlowModal', { screen: 'HabitLoopsOnboarding', params: { debugMode: true } })
          }
          size="medium"
          title="Show Habit Loops onboarding"
        />
      </ButtonColumn>
    </ScrollingScreenContainer>
  );
}
