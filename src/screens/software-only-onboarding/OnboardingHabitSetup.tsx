import { useOnboardMachineSkip } from '@/data/start-up/useOnboardingMachine';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title2 } from '@/design-system/typography/Title2';

import { HabitDataPreview } from './_components/HabitDataPreview';
import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';

/** Shows what habit loops are, before the member chooses theirs. */
export const OnboardingHabitSetup = () => (
  <ScreenWrapper headerTitle="Habit Loops">
    <StepScrollView onSkip={useOnboardMachineSkip()}>
      <Title2 accessibilityRole="header" fontWeight="400">
        Set up Habit Loops to track your daily health goals
      </Title2>
      <HabitDataPreview />
      <Footnote>
        With Habit Loops, you’ll be able to track daily metrics across diet, exercise, and sleep in a simple
        and motivating way. We’ll provide education and personalized guidance to help you reach your goals.
      </Footnote>
    </StepScrollView>
  </ScreenWrapper>
);
