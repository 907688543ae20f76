/*
 * Shows a member three swipeable pages about their program, its challenge and the setup steps that
 * follow. The title of the active program is read first and goes into the welcome heading; the
 * pages are rebuilt when that title changes. Finishing the carousel runs the handler from
 * useCompleteTask, which is bound to the ChallengeProgramIntro task.
 */
import { useMemo } from 'react';

import {
  EducationCarousel,
  type EducationCarouselPage,
} from '@/components/onboarding-tasks/EducationCarousel';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { OnboardingTaskType } from '@/data/gql/enums';
import { useActiveProgram } from '@/data/programs/useActiveProgram';

import { useCompleteTask } from './_utils/useCompleteTask';

/**
 * Goes both to the carousel and to the completion hook, so that the two report under one name.
 * Change it here rather than at either use, or they drift apart.
 */
const PREFIX = 'Challenge Program Intro';

/**
 * A function and not a constant because the first heading holds the title: 'Spring Reset' gives
 * 'Welcome to Spring Reset'. The other two pages are the same for any title.
 */
const buildPages = (programTitle: string): EducationCarouselPage[] => [
  {
    key: 'program-overview',
    title: 'Your Program',
    content: (
      <EducationPage
        badge="emoji-events"
        heading={`Welcome to ${programTitle}`}
        rows={[
          ['check-circle', 'Daily habits with targets that fit your goals'],
          ['check-circle', 'Challenges with clear daily requirements, and rewards for keeping at it'],
          ['check-circle', 'Insights and reports that follow your progress'],
        ]}
        text="You are enrolled in a structured health program. Over the coming weeks you track what matters for your health, follow a few habits a day and take part in a challenge."
      />
    ),
  },
  {
    key: 'challenge-journey',
    title: 'The Challenge',
    content: (
      <EducationPage
        eyebrow="HOW IT WORKS"
        heading="Your Challenge Journey"
        rows={[
          ['bloodtype', 'Labs before you begin, to compare with those after'],
          ['calendar-today', 'Daily habits: log your meals, move, and track supplements if you like'],
          ['track-changes', 'See day by day how well you keep to them'],
          ['emoji-events', 'Reach the goal of the challenge and earn its rewards'],
        ]}
        text="A challenge runs for a set time and asks a little of you each day. Whoever keeps to it earns rewards, and better health markers."
      />
    ),
  },
  {
    key: 'getting-set-up',
    title: 'Getting Set Up',
    content: (
      <EducationPage
        eyebrow="NEXT STEPS"
        heading="Setting Up for Success"
        rows={[
          ['bloodtype', 'Schedule your lab work'],
          ['event', 'Pick the day on which your challenge starts'],
          ['medication', 'Choose the supplements that you want to track'],
          ['assignment', 'Look over the habits and check-ins of your program'],
        ]}
        text="The next steps take you through all that is needed before the challenge begins."
        tip="Each step brings you closer to a good start."
      />
    ),
  },
];

/** Welcomes a member who has been enrolled in a program with a challenge. */
export function ChallengeProgramIntro() {
  // The || also catches an empty title, which ?? would let through. Until the program has loaded,
  // data is undefined and the heading reads 'Welcome to Your Program'.
  const programTitle = useActiveProgram().data?.definition.title || 'Your Program';
  // Two hooks are called inside the props below, so an early return must not be put above this
  // line: React needs the same hooks in the same order on each render.
  return (
    <EducationCarousel
      analyticsPrefix={PREFIX}
      completeButtonTitle="Got It"
      onComplete={useCompleteTask(OnboardingTaskType.ChallengeProgramIntro, PREFIX)}
      pages={useMemo(() => buildPages(programTitle), [programTitle])}
    />
  );
}
