import { isAllowed } from '@/platform/permission';
import { requestReadPermission } from '@/platform/photoLibrary';

/** Whether photos may be read from the phone's library. Asks the member where that is open. */
export const hasCameraRollPermissions = async (): Promise<boolean> =>
  isAllowed(await requestReadPermission());
