/*
 * Asks for access to the phone's health data and explains what it is good for. A press on the
 * button runs one sequence: disable the button, track the press, wait for the permission request,
 * mark the task as completed and go back. The name of the health app and the wording of the button
 * depend on the platform.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useHealthPermissionRequester } from '@/components/health/useHealthPermissionRequester';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';

/**
 * Used for the picture, the tracked event and the status, which must all mean the same task.
 */
const TASK = OnboardingTaskType.ConnectHealthData;

/** Asks to read the phone's health store, and says for what. */
export function HealthPermissionV2() {
  const { goBack } = useNavigation();
  const { updateTaskStatus } = useOnboardingTaskActions();
  const requestPermissions = useHealthPermissionRequester();
  // Disables the button while the request runs, so that a second press does not start another one.
  const [isBusy, setIsBusy] = useState(false);
  // Goes into the heading and the picture's label, so both name the app of the phone in use.
  const healthApp = DevicePlatform.getDeviceHealthAppName();

  const connect = async () => {
    setIsBusy(true);
    trackOnboardingEvent('Connect Health Data Pressed', { taskType: TASK });
    await requestPermissions();
    // The result of the request is not looked at: the task counts as completed once the request
    // has resolved, whatever the member chose to share.
    updateTaskStatus(TASK, OnboardingTaskInputStatus.Completed);
    goBack();
  };
  return (
    <TaskScreen
      isSubmitDisabled={isBusy}
      onSubmit={() => void connect()}
      submitTitle={DevicePlatform.isIOS ? 'Continue' : 'Connect to Health Connect'}
      title="Health Data">
      <EducationPage
        heading={`Connect ${healthApp}`}
        picture={{
          taskType: TASK,
          label: `A phone connecting activity, sleep, and heart data from ${healthApp}`,
        }}
        rows={[
          ['directions-run', 'See activity alongside meals and glucose'],
          ['bedtime', 'Understand how sleep shapes your patterns'],
          ['favorite', 'Keep your health record in one place'],
        ]}
        text="Bring activity, sleep, and heart data into Tidera so your insights reflect more of your day."
      />
    </TaskScreen>
  );
}
