/*
 * Presents food logging in three pages and offers two shortcuts into the quick log. A press on the
 * 'Describe' or 'Photo' card is tracked, stored as the mode last used, and followed by navigation
 * to the logging screen. No completion handler is passed to the carousel; its footer comes from
 * FoodLogEducationFooter instead.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { EducationCarousel } from '@/components/onboarding-tasks/EducationCarousel';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { OnboardingOptionCard } from '@/components/onboarding-tasks/OnboardingOptionCard';
import { OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { setPersistedLastUsedQuickLoggingWithMacrosMode } from '@/data/quick-logging/quickLogModes';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { FoodLogEducationFooter } from './_components/FoodLogEducationFooter';
import { SampleMacros } from './_components/SampleMacros';

/**
 * The pages get the way to the quick log as a parameter, which keeps navigation, tracking and
 * storage in the component. The mode is limited to the two values that the cards pass, so a third
 * card needs the type widened first.
 */
const buildPages = (openQuickLog: (mode: 'aiDescribe' | 'imageDetect') => void) => [
  {
    key: 'intro',
    title: 'Food Logging',
    content: (
      <EducationPage
        heading="Log once, learn more"
        picture={{
          taskType: OnboardingTaskType.LogFirstMeal,
          label: 'A balanced meal ready to log in Tidera',
        }}
        rows={[
          ['auto-awesome', 'AI can identify a spoken or photographed meal'],
          ['insights', 'Review the estimate, then use the result to guide your next choice'],
        ]}
        text="A meal is added in seconds. Tidera puts it beside the rest of your health data, so that patterns stand out."
      />
    ),
  },
  {
    key: 'fastest-way',
    title: 'Choose a Method',
    content: (
      <EducationPage
        badge="mic"
        eyebrow="THE FASTEST WAY TO LOG"
        heading="Describe it or snap a photo"
        text="Take whichever is less effort. You can check foods and portions afterwards."
        tip="Search and barcode scanning are also available from the + menu.">
        <OnboardingOptionCard
          description="Say what you ate in your own words."
          icon="mic"
          onPress={() => openQuickLog('aiDescribe')}
          title="Describe"
        />
        <OnboardingOptionCard
          description="Take a photo and review the detected foods."
          icon="photo"
          onPress={() => openQuickLog('imageDetect')}
          title="Photo"
        />
      </EducationPage>
    ),
  },
  {
    key: 'review-and-learn',
    title: 'Review & Learn',
    content: (
      <EducationPage
        eyebrow="USE THE RESULT"
        heading="Check the estimate, then move on"
        text="Today follows as you log. Open any meal later to change its foods, portions or time."
        tip="AI estimates are a starting point. Review anything that looks off.">
        <SampleMacros />
      </EducationPage>
    ),
  },
];

/** Shows how quickly a meal is logged, and leads to the first one. The backend notes by itself when it has come. */
export function FoodLogEducation() {
  // The typed navigation lets the compiler check the name and the parameters of the logging route.
  const navigation = useNavigation<ScreenNavigation>();
  // The card handlers live inside the pages, so the pages are rebuilt when navigation changes and
  // otherwise stay the same array between renders.
  const pages = useMemo(
    () =>
      buildPages((mode) => {
        // For the 'Photo' card the event carries mode 'imageDetect' and category 'quick'.
        trackOnboardingEvent('Food Log Education - Mode Card Pressed', { mode, category: 'quick' });
        // The quick log opens in the mode that was used last.
        setPersistedLastUsedQuickLoggingWithMacrosMode(mode);
        // Has to come after the mode is stored, since the route parameters do not name it:
        // pressing 'Describe' stores 'aiDescribe', and the screen then has that to open with. The
        // source tells that the member came from onboarding.
        navigation.navigate('LoggingWithMacros', { source: 'onboarding_checklist', isQuickLog: true });
      }),
    [navigation],
  );
  // Without onComplete, reaching the end of these pages does not by itself set a task status from
  // here.
  return (
    <EducationCarousel
      analyticsPrefix="Food Log Education"
      FooterComponent={FoodLogEducationFooter}
      pages={pages}
    />
  );
}
