import { alert } from './alert';

/** A page cannot open the browser's settings. */
export const openSettings = async (): Promise<void> =>
  alert('Browser settings', 'Allow the camera for this page beside its address, then come back here.');
