/*
 * Fills the screen with an invitation to share health data and runs the request when the button is
 * pressed. A shared store decides whether the modal is visible, so other code can open it without
 * holding a reference. Pressing the button asks for permission, then does the onboarding
 * bookkeeping, then hides the modal. The requester handles its own errors, so this sequence needs
 * no error branch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OnboardingBody } from '@/components/onboarding-pages/OnboardingBody';
import { OnboardingButton } from '@/components/onboarding-pages/OnboardingButton';
import { OnboardingButtonContainer } from '@/components/onboarding-pages/OnboardingButtonContainer';
import { OnboardingHeader } from '@/components/onboarding-pages/OnboardingHeader';
import { OnboardingScreenContainer } from '@/components/onboarding-pages/OnboardingScreenContainer';
import { useOnboardingScreenHeight } from '@/components/onboarding-pages/useOnboardingScreenHeight';
import { APP_IMAGE_SERVICE_URL_PREFIX } from '@/constants/app';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import {
  hideHealthPermissionsModal,
  useHealthPermissionsModalVisibility,
} from '@/data/health/healthPermissionsModal';
import { useHealth } from '@/data/health/useHealth';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { useOnboardingTasksV2Enabled } from '@/data/onboarding-tasks/useOnboardingTasksV2Enabled';
import { getDeviceHealthAppIconSVG } from '@/design-system/icons/getDeviceHealthAppIconSVG';
import { FullScreenImageBackground } from '@/design-system/media/FullScreenImageBackground';
import { TideraModal } from '@/design-system/sheets/TideraModal';

import { useHealthPermissionRequester } from './useHealthPermissionRequester';

const PICTURE = `${APP_IMAGE_SERVICE_URL_PREFIX}mobile/onboarding-connect-health2.jpg`;

/** The first connection on this phone also does the set-up task. */
function useCompleteHealthPermissionsModalOnboarding(): () => void {
  const hasTasks = useOnboardingTasksV2Enabled();
  const { updateTaskStatus } = useOnboardingTaskActions();
  // Runs after the permission request, long after the render that created it. It therefore reads
  // the store at that moment through getState instead of relying on a value captured during
  // render.
  return () => {
    const { healthModalShown, setHealthModalShown } = useHealth.getState();
    // The stored flag makes this a one-time step: a second call ends here and leaves the task
    // alone.
    if (healthModalShown) return;
    // The write is not awaited, so the task update below does not wait for it. The flag is set
    // whether or not onboarding tasks are enabled.
    void setHealthModalShown(true);
    if (hasTasks) updateTaskStatus(OnboardingTaskType.ConnectHealthData, OnboardingTaskInputStatus.Completed);
  };
}

/**
 * Every platform except iOS takes the second branch, which names Health Connect and shows its
 * icon. The button ids differ as well, so presses can be told apart by platform.
 */
const ConnectButton = (props: { loading: boolean; onPress: () => void }) =>
  DevicePlatform.isIOS ? (
    <OnboardingButton {...props} buttonId="healthPermission.appleHealthConnect" title="Continue" />
  ) : (
    <OnboardingButton
      {...props}
      buttonId="healthPermission.connectHealthConnect"
      renderLeftComponent={() => getDeviceHealthAppIconSVG({ size: 24 })}
      title="Connect to Health Connect"
    />
  );

function HealthPermissionView() {
  const { bottom } = useSafeAreaInsets();
  const height = useOnboardingScreenHeight();
  // Starts at 0, so the text area first gets the full screen height and shrinks once the button
  // container has been measured. With a screen of 800 and a container of 120, the text area ends
  // up at 680.
  const [buttonHeight, setButtonHeight] = useState(0);
  const [isConnecting, setIsConnecting] = useState(false);
  const requestPermissions = useHealthPermissionRequester();
  const completeOnboarding = useCompleteHealthPermissionsModalOnboarding();

  const connect = async () => {
    // Set before the first await, so the button shows its loading state for as long as the request
    // is pending.
    setIsConnecting(true);
    // Resolves even when the request fails, because the requester catches the error and shows a
    // toast. The lines below therefore always get their turn, and the modal closes in that case,
    // too.
    await requestPermissions();
    completeOnboarding();
    hideHealthPermissionsModal();
  };
  return (
    <FullScreenImageBackground darkenOpacity={0.6} sourceUri={PICTURE}>
      <OnboardingScreenContainer containerHeight={height - buttonHeight}>
        <OnboardingHeader color="white">
          {`Let's Connect ${DevicePlatform.getDeviceHealthAppName()}`}
        </OnboardingHeader>
        <OnboardingBody color="white">
          We can import sleep, activity and heart rate data to show you how these habits impact your metabolic
          health.
        </OnboardingBody>
      </OnboardingScreenContainer>
      <View style={{ marginBottom: bottom }}>
        <OnboardingButtonContainer onLayout={({ nativeEvent }) => setButtonHeight(nativeEvent.layout.height)}>
          <ConnectButton loading={isConnecting} onPress={() => void connect()} />
        </OnboardingButtonContainer>
      </View>
    </FullScreenImageBackground>
  );
}

/** Invites the member to connect the phone's health store. */
export function HealthPermissionsModal() {
  // The selector limits renders to changes of this one field. Closing goes through the same store,
  // both from the button's sequence and from the modal's own close request.
  const isVisible = useHealthPermissionsModalVisibility((state) => state.isVisible);
  return (
    <TideraModal
      contentContainerStyle={styles.window}
      isVisible={isVisible}
      onRequestClose={hideHealthPermissionsModal}>
      <HealthPermissionView />
    </TideraModal>
  );
}

// Until the picture is there, the white text needs a dark ground.
const styles = StyleSheet.create({ window: { ...StyleSheet.absoluteFill, backgroundColor: 'black' } });
