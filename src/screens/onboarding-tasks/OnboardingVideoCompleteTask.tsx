/*
 * Fills the shared video task screen with COMPLETE_VIDEOS, the matching task type and a completion
 * event of its own, and leaves watching, skipping and completing to that screen.
 */
import { OnboardingTaskType } from '@/data/gql/enums';

import { OnboardingVideoTaskScreen } from './_components/OnboardingVideoTaskScreen';
import { COMPLETE_VIDEOS } from './_utils/taskVideos';

export const OnboardingVideoCompleteTask = () => (
  <OnboardingVideoTaskScreen
    completionEvent="Onboarding Complete Video Completed"
    intro="Watch these videos to understand how your membership works, what support is included, and how to get started strong."
    taskType={OnboardingTaskType.OnboardingVideoComplete}
    videos={COMPLETE_VIDEOS}
  />
);
