/*
 * Asks for permission, downloads the photo and reports the outcome in an alert, with failures also
 * sent as error reports. Errors are caught here, so callers need no handling of their own.
 */
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { messageForMember } from '@/lib/network/messageForMember';
import { alert } from '@/platform/alert';
import { downloadPhoto } from '@/platform/downloadPhoto';
import { requestSavePermission } from '@/platform/photoLibrary';

const REASON = {
  title: 'Image download permission',
  message: 'Your permission is required to save images to your device',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

/**
 * An error while asking is reported and then counts as a refusal.
 */
const maySave = async () => {
  try {
    return (await requestSavePermission(REASON)) === 'granted';
  } catch (error) {
    sendErrorReport(error, 'getPermissionAndroid');
    return false;
  }
};

const tell = (message: string) => alert('Download Image', message, [{ text: 'OK' }], { cancelable: false });

/** Saves the photo of a meal to the phone and tells whether it has worked. */
export async function downloadFoodImage(address?: string): Promise<void> {
  // Without an address no permission is asked for, and a refusal ends here without a message.
  if (!address || !(await maySave())) return;
  try {
    await downloadPhoto(address);
    tell('Image saved successfully');
  } catch (error) {
    // The member gets a readable message or a general one; the report carries the raw error.
    tell(`Failed to save Image: ${messageForMember(error) ?? 'Please try again.'}`);
    sendErrorReport(new Error(`Failed to save Image - ${String(error)}`), 'handleDownload');
  }
}
