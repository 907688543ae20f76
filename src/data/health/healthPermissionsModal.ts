import { DevicePlatform } from '@/constants/DevicePlatform';
import { createMemberStore } from '@/lib/memberStore';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { healthConnect } from '@/platform/health-store/healthConnect';
import { openUrl } from '@/platform/openUrl';

export type ConnectToHealthSource = 'card' | 'deviceHealthGlucoseSource' | 'deviceHealthTroubleshooting';

/** Whether the window that invites the member to connect the health store is open. */
export const useHealthPermissionsModalVisibility = createMemberStore('healthPermissionsModal', () => ({
  isVisible: false,
}));

export const hideHealthPermissionsModal = () =>
  useHealthPermissionsModalVisibility.setState({ isVisible: false });

export function displayConnectToHealthScreen(source: ConnectToHealthSource): void {
  posthogCapture('Health - Connect to Health displayed', { source });
  useHealthPermissionsModalVisibility.setState({ isVisible: true });
}

/** Where the member sees and changes what the app may read. */
export function openHealthSettings(): void {
  if (DevicePlatform.isIOS) void openUrl('x-apple-health://');
  else healthConnect.openHealthConnectSettings();
}
