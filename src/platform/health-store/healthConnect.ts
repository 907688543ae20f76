import * as client from 'react-native-health-connect';

import { askedByMember } from './askedByMember';

/** The names of the codes that exercise sessions carry. */
export const EXERCISE_TYPES: Record<string, number> = client.ExerciseType;

async function isThere(): Promise<boolean> {
  try {
    return await client.initialize();
  } catch {
    return false;
  }
}

/** The health store of Android phones. */
export const healthConnect = askedByMember({
  ...client,
  initialize: isThere,
  async requestPermission(permissions) {
    // It tells why it fails, as a request without it would not.
    await client.initialize();
    return client.requestPermission(permissions);
  },
  // A phone that has lost Health Connect has nothing granted either.
  getGrantedPermissions: async () => ((await isThere()) ? client.getGrantedPermissions() : []),
});
