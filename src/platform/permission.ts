import type { PermissionResponse } from 'expo';

/** What the system lets the app do. "Denied" may be asked for again, "blocked" only the phone's settings can change. */
export type Permission = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export const isAllowed = (permission: Permission): boolean =>
  permission === 'granted' || permission === 'limited';

/** `accessPrivileges` tells of photos of which the member has opened only some to the app. */
export function toPermission({
  accessPrivileges,
  canAskAgain,
  granted,
}: PermissionResponse & { accessPrivileges?: 'all' | 'limited' | 'none' }): Permission {
  if (accessPrivileges === 'limited') return 'limited';
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
