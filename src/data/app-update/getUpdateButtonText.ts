import { scriptUpdates } from '@/platform/scriptUpdates';

/** A check that fails leaves the member free to try again. */
export const getUpdateButtonText = async (): Promise<string> =>
  (await scriptUpdates.check().catch(() => false)) ? 'Install Update' : 'Check for Updates';
