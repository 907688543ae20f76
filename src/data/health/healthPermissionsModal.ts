import { create } from 'zustand';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { registerMemberData } from '@/lib/memberData';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { healthConnect } from '@/platform/health-store/healthConnect';
import { openUrl } from '@/platform/openUrl';

export type ConnectToHealthSource = 'card' | 'deviceHealthGlucoseSource' | 'deviceHealthTroubleshooting';

/** Whether the window that invites the member to connect the health store is open. */
export const useHealthPermissionsModalVisibility = create(() => ({ isVisible: false }));

export const hideHealthPermissionsModal = () =>
  useHealthPermissionsModalVisibility.setState({ isVisible: false });
registerMemberData('healthPermissionsModal', hideHealthPermissionsModal);

export function displayConnectToHealthScreen(source: ConnectToHealthSource): void {
  posthogCapture('Health - Connect to Health displayed', { source });
  useHealthPermissionsModalVisibility.setState({ isVisible: true });
}

/** Where the member sees and changes what the app may read. */
export function openHealthSettings(): void {
  if (DevicePlatform.isIOS) void openUrl('x-apple-health://');
  else healthConnect.openHealthConnectSettings();
}
