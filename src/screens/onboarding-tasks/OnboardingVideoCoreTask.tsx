/*
 * Fills the shared video task screen with CORE_VIDEOS and its own intro, task type and completion
 * event; it holds no state and no handlers itself.
 */
import { OnboardingTaskType } from '@/data/gql/enums';

import { OnboardingVideoTaskScreen } from './_components/OnboardingVideoTaskScreen';
import { CORE_VIDEOS } from './_utils/taskVideos';

export const OnboardingVideoCoreTask = () => (
  <OnboardingVideoTaskScreen
    completionEvent="Onboarding Core Video Completed"
    intro="Watch these videos to get oriented, understand what to expect next, and start your membership with confidence."
    taskType={OnboardingTaskType.OnboardingVideoCore}
    videos={CORE_VIDEOS}
  />
);
