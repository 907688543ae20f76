/*
 * Lists the introduction videos for the Core and Complete programs, with their texts, player
 * address and the analytics event for opening them. The addresses are put together from the
 * configuration once, as the module loads, so the configuration must be ready by then.
 */
import { configuration } from '@/platform/configuration';

export interface OnboardingTaskVideo {
  id: string;
  title: string;
  description: string;
  /** The page that plays it. */
  url: string;
  openedEvent: string;
}

/**
 * An undefined id or base address falls back to a blank part, so the word undefined doesn't end up
 * in the url.
 */
const playerOf = (id = '') => `${configuration.VIDEO_PLAYER_URL ?? ''}/${id}`;

/**
 * Both lists hold this same object, so a change here, including to its event name, affects both.
 */
const WALKTHROUGH: OnboardingTaskVideo = {
  id: 'tidera-app-walkthrough',
  title: 'Your Tidera App Walkthrough',
  description:
    'A walkthrough of key app features — meal logging, glucose responses, habit loops, insights, progress tracking, and more.',
  url: playerOf(configuration.APP_WALKTHROUGH_VIDEO_ID),
  openedEvent: 'Onboarding App Walkthrough Video Opened',
};

export const CORE_VIDEOS: readonly OnboardingTaskVideo[] = [
  {
    id: 'tidera-core-journey',
    title: 'The Tidera Core Journey',
    description:
      'See how Core works, what happens after onboarding, and how to make the most of your membership.',
    url: playerOf(configuration.CORE_JOURNEY_VIDEO_ID),
    openedEvent: 'Onboarding Core Video Opened',
  },
  WALKTHROUGH,
];

export const COMPLETE_VIDEOS: readonly OnboardingTaskVideo[] = [
  {
    id: 'tidera-complete-journey',
    title: 'The Tidera Complete Journey',
    description:
      'Learn what to expect from Complete, how your program unfolds, and how to make the most of your support and data.',
    url: playerOf(configuration.COMPLETE_JOURNEY_VIDEO_ID),
    openedEvent: 'Onboarding Complete Video Opened',
  },
  WALKTHROUGH,
];
