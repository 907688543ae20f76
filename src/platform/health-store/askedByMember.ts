import { asyncStorage } from '../asyncStorage';
import type { HealthConnectClient } from './HealthConnectClient';

/** Goes with all else that a member has on this phone. */
const KEY = 'HAS_ASKED_FOR_HEALTH_DATA';

export const rememberAsking = (): Promise<void> => asyncStorage.setItem(KEY, 'true');

/**
 * Health Connect knows the app, not who is signed in: what one member has allowed stands for the next one, too. So
 * nothing counts as granted before this member has asked for it.
 */
export const askedByMember = (client: HealthConnectClient): HealthConnectClient => ({
  ...client,
  async requestPermission(permissions) {
    await rememberAsking();
    return client.requestPermission(permissions);
  },
  getGrantedPermissions: async () =>
    (await asyncStorage.getItem(KEY)) ? client.getGrantedPermissions() : [],
});
