import { Body } from '@/design-system/typography/Body';
import { Title1 } from '@/design-system/typography/Title1';
import picture from '@/images/onboarding/onboarding-answers.jpg';

import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';

/** Says what the questions are for. */
export const DemographicsWelcome = () => (
  <ScreenWrapper image={picture}>
    <StepScrollView>
      <Title1 accessibilityRole="header">
        Answer a few questions to help us personalize your experience
      </Title1>
      <Body color="secondary">Your responses help us create your program&apos;s personalized goals.</Body>
    </StepScrollView>
  </ScreenWrapper>
);
