/*
 * Tells in three fixed pages what happens from the first days to the time after a program. The
 * carousel shows them and, at the end, calls the handler that useCompleteTask makes for the
 * YourJourney task. Nothing here depends on the member's data, so the pages are the same for
 * everyone.
 */
import { EducationCarousel } from '@/components/onboarding-tasks/EducationCarousel';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { OnboardingTaskType } from '@/data/gql/enums';

import { useCompleteTask } from './_utils/useCompleteTask';

/**
 * Shared by the carousel and the completion handler, so their events stay together under one name.
 */
const PREFIX = 'Your Journey';

/**
 * The order is the order of reading: look first, then change, then keep. The last page has no
 * rows, only a heading and text.
 */
const PAGES = [
  {
    key: 'first-days',
    title: 'First days',
    content: (
      <EducationPage
        badge="search"
        heading="First, just look"
        rows={[
          ['restaurant', 'Log what you eat anyway'],
          ['bedtime', 'Let your nights and steps come in by themselves'],
        ]}
        text="In the first weeks change nothing. They show where you stand, and what everything after is compared with."
      />
    ),
  },
  {
    key: 'program',
    title: 'Your program',
    content: (
      <EducationPage
        badge="track-changes"
        heading="Then change one thing at a time"
        rows={[
          ['check-circle', 'A few habits a day, with targets that fit your goal'],
          ['insights', 'See on Today how they are going'],
        ]}
        text="Your program turns what you have learned into small steps. Sixty days are enough to see a difference."
      />
    ),
  },
  {
    key: 'keep',
    title: 'And after',
    content: (
      <EducationPage
        badge="emoji-events"
        heading="Keep what works"
        text="Choose another program whenever your goal changes. All that you have logged stays."
      />
    ),
  },
];

/** What the coming weeks will bring. */
export const YourJourneyEducation = () => (
  <EducationCarousel
    analyticsPrefix={PREFIX}
    completeButtonTitle="Got It"
    onComplete={useCompleteTask(OnboardingTaskType.YourJourney, PREFIX)}
    pages={PAGES}
  />
);
