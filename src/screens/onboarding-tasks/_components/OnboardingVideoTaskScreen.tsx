/*
 * Shows an intro and a card for each video, and opens a pressed one in a modal web screen. The
 * stored status of the task splits the screen in two: an open task can be completed or skipped, a
 * completed one can only be left again. Completing and skipping share one path that records an
 * event, writes the status and goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { OnboardingOptionCard } from '@/components/onboarding-tasks/OnboardingOptionCard';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { OnboardingTaskInputStatus, OnboardingTaskStatus, type OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { resolveVideoUrl } from '@/lib/storyblok/resolveVideoUrl';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';

import type { OnboardingTaskVideo } from '../_utils/taskVideos';

interface OnboardingVideoTaskScreenProps {
  taskType: OnboardingTaskType;
  intro: string;
  /**
   * The id of each video serves as the list key, so it has to be unique within the list.
   */
  videos: readonly OnboardingTaskVideo[];
  /**
   * Recorded when the task is completed, not when a video is played; each video brings its own
   * openedEvent for that.
   */
  completionEvent: string;
}

/** Films to watch before going on. To watch them does not end the task: the member says when they are done. */
export function OnboardingVideoTaskScreen(props: OnboardingVideoTaskScreenProps) {
  const { completionEvent, intro, taskType, videos } = props;
  const { goBack } = useNavigation();
  const openPage = useNavigateToWebScreen();
  const { updateTaskStatus } = useOnboardingTaskActions();
  // False as well when the task is not found or was skipped, so a skipped task can still be
  // completed here.
  const isDone = useOnboardingTask(taskType)?.status === OnboardingTaskStatus.Completed;

  // The address is resolved on the press, not while rendering, and only for the video that was
  // chosen.
  const watch = ({ id, openedEvent, title, url }: OnboardingTaskVideo) => {
    trackOnboardingEvent(openedEvent, { taskType, videoId: id });
    openPage({ url: resolveVideoUrl(url), title, openInModal: true });
  };
  // Returns a handler instead of acting at once, which is why it can be called twice below during
  // rendering without ending anything.
  const end = (event: string, status: OnboardingTaskInputStatus) => () => {
    trackOnboardingEvent(event, { taskType });
    updateTaskStatus(taskType, status);
    goBack();
  };
  // Replaced by plain goBack once the task is done, so coming back to watch again neither records
  // a second completion nor writes the status anew.
  const complete = end(completionEvent, OnboardingTaskInputStatus.Completed);
  const skip = end('Onboarding Video Task Skipped', OnboardingTaskInputStatus.Skipped);
  return (
    <TaskScreen
      submitTitle={isDone ? 'Back to Checklist' : 'Done'}
      onSkip={isDone ? undefined : skip}
      onSubmit={isDone ? goBack : complete}
      title="Getting Started Videos">
      <Body color="secondary">{intro}</Body>
      {isDone && (
        <OnboardingOptionCard
          description="You’ve already completed this onboarding step."
          icon="check-circle"
          title="Step complete"
        />
      )}
      {videos.map((video) => (
        <OnboardingOptionCard
          description={video.description}
          icon="play-circle-filled"
          key={video.id}
          onPress={() => watch(video)}
          title={video.title}
        />
      ))}
      <Footnote color="tertiary" style={styles.footnote}>
        Videos open inside Tidera, so you can watch them without leaving the app.
      </Footnote>
    </TaskScreen>
  );
}

/**
 * Needs nothing from the theme, so it is created once instead of per theme.
 */
const styles = StyleSheet.create({ footnote: { textAlign: 'center' } });
