/*
 * Teaches in three pages how glucose responds, what the two scores measure and how to look for
 * patterns. The pages are constants, so rendering does no more than hand them to the carousel
 * together with the handler that completes the LearnTheBasics task.
 */
import { EducationCarousel } from '@/components/onboarding-tasks/EducationCarousel';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { OnboardingTaskType } from '@/data/gql/enums';

import { useCompleteTask } from './_utils/useCompleteTask';

/**
 * Passed to the carousel and to useCompleteTask alike, to keep their reporting under one name.
 */
const PREFIX = 'Learn the Basics';
/**
 * Chooses the picture on the first page as well as the task that is completed, so a change affects
 * both.
 */
const TASK = OnboardingTaskType.LearnTheBasics;

/**
 * Reads TASK while the module loads and so must stay below it. The first page has a picture where
 * the other two have a badge and rows. Each page needs a key that differs from the others.
 */
const PAGES = [
  {
    key: 'glucose-basics',
    title: 'Glucose',
    content: (
      <EducationPage
        heading="See how your body responds"
        picture={{ taskType: TASK, label: 'Panels showing a glucose curve, health pattern, and meal' }}
        text="Your glucose changes all day. Tidera helps you connect these changes to meals, movement, sleep and stress, so that you find what works for you."
      />
    ),
  },
  {
    key: 'scores',
    title: 'Scores',
    content: (
      <EducationPage
        badge="show-chart"
        heading="Turn responses into signals"
        rows={[
          ['restaurant', 'Meal Score: How steady your response was after one logged meal'],
          ['insights', 'Stability Score: How steady your glucose was across the day'],
        ]}
        text="Scores make one meal comparable with another, and one day with the next."
      />
    ),
  },
  {
    key: 'next-steps',
    title: 'Learn',
    content: (
      <EducationPage
        badge="auto-awesome"
        heading="Look for repeatable patterns"
        rows={[
          ['check-circle', 'Log ordinary meals, not only unusual ones'],
          ['check-circle', 'Compare similar meals and notice what changes'],
          ['check-circle', 'Repeat the combinations and routines that work for you'],
        ]}
        text="You do not need perfect data. A few steady habits let you learn faster."
      />
    ),
  },
];

/** What glucose and its scores tell. */
export const LearnTheBasicsEducation = () => (
  <EducationCarousel
    analyticsPrefix={PREFIX}
    completeButtonTitle="Got It"
    onComplete={useCompleteTask(TASK, PREFIX)}
    pages={PAGES}
  />
);
