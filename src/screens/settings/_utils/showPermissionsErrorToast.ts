import { Toast } from '@/design-system/toast/Toast';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { openSettings } from '@/platform/settings';

/** Says what the camera or the photo library has refused, and leads to the phone's settings. */
export function showPermissionsErrorToast(text: string): void {
  sendErrorReport(new Error(text), 'showPermissionsErrorToast');
  Toast.show({
    type: 'error',
    text1: text,
    text2: 'Tap to check permissions.',
    autoHide: false,
    onPress: () => void openSettings(),
  });
}
