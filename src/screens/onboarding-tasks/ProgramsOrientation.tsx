/*
 * Shows three fixed pages on what a program is, swiped through in a carousel and closed with one
 * button. The pages are plain data built at load time, and the carousel receives them together
 * with a completion handler from useCompleteTask. The same prefix goes to both, so the events of
 * the carousel and of the completion share one name.
 */
import { EducationCarousel } from '@/components/onboarding-tasks/EducationCarousel';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { OnboardingTaskType } from '@/data/gql/enums';

import { useCompleteTask } from './_utils/useCompleteTask';

/**
 * Part of the analytics names, so changing it splits the recorded events from the earlier ones.
 */
const PREFIX = 'Programs Orientation';
/**
 * Has to stand above PAGES, which reads it while the module loads.
 */
const TASK = OnboardingTaskType.ProgramsOrientation;

/**
 * Built once, outside the component, so the elements stay the same between renders and cannot use
 * props or hooks.
 */
const PAGES = [
  {
    key: 'what-are-programs',
    title: 'Programs',
    content: (
      <EducationPage
        heading="Before you choose your program"
        picture={{ taskType: TASK, label: 'Daily habit cards organized into a repeating program' }}
        text="Tidera turns your health goal into a small set of daily habits with targets of your own."
      />
    ),
  },
  {
    key: 'daily-habits',
    title: 'Daily Habits',
    content: (
      <EducationPage
        heading="Know what to do today"
        rows={[
          ['restaurant', 'Nutrition: Protein, fiber, carbs, or calories'],
          ['directions-run', 'Movement: Steps, exercise, or a post-meal walk'],
          ['fact-check', 'Check-ins: A quick way to see progress and adjust'],
        ]}
        text="Today keeps your plan concrete. Habits fill as you log meals, move and answer check-ins."
      />
    ),
  },
  {
    key: 'choose-next',
    title: 'Up Next',
    content: (
      <EducationPage
        badge="explore"
        heading="Choose what matters now"
        rows={[
          ['fitness-center', 'Weight Management'],
          ['bloodtype', 'Glucose Health'],
          ['favorite', 'Heart Health'],
          ['explore', 'Explore Your Metabolism'],
        ]}
        text="Your program is the next step. You can change it whenever your priorities do, and what you have logged stays."
      />
    ),
  },
];

/** What a program is, before the member chooses one. */
export const ProgramsOrientation = () => (
  <EducationCarousel
    analyticsPrefix={PREFIX}
    completeButtonTitle="Back to setup"
    onComplete={useCompleteTask(TASK, PREFIX)}
    pages={PAGES}
  />
);
