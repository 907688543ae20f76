/*
 * Explains what a sensor adds and offers two ways on: to the sensor page, or back with the task
 * marked as skipped. Both are tracked under the same task type, but only skipping writes a status.
 */
import { useNavigation } from '@react-navigation/native';

import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { useNavigateToNowTab } from '@/components/programs/useNavigateToHabits';
import { OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';

const taskType = OnboardingTaskType.BiosensorSetup;

/** Leads to the page on which a sensor is connected. The backend notes by itself when one is. */
export function BiosensorSetup() {
  const { goBack } = useNavigation();
  const navigateToNowTab = useNavigateToNowTab();
  const { updateTaskStatus } = useOnboardingTaskActions();
  // Leaves the task's status alone, because pressing the button does not mean that a sensor is
  // connected. A member who turns back on the next page still has the task open.
  const connect = () => {
    trackOnboardingEvent('Connect Sensor Pressed', { taskType });
    navigateToNowTab('SensorModule');
  };
  // Tracks, stores the status and leaves at once; the screen does not wait for the update to end.
  const skip = () => {
    trackOnboardingEvent('Connect Sensor Skipped', { taskType });
    updateTaskStatus(taskType, OnboardingTaskInputStatus.Skipped);
    goBack();
  };
  return (
    <TaskScreen
      onSkip={skip}
      onSubmit={connect}
      skipTitle="Not now"
      submitTitle="Connect"
      title="Your Sensor">
      <EducationPage
        heading="See your glucose as you live"
        picture={{ taskType, label: 'A glucose curve arriving in Tidera' }}
        rows={[
          ['sensors', 'Put your sensor on and start it in its own app'],
          ['link', 'Connect that app with Tidera'],
          ['show-chart', 'Your first readings appear on Today'],
        ]}
        text="A sensor shows how each meal, walk and night moves your glucose. It takes about five minutes to connect."
      />
    </TaskScreen>
  );
}
