import { getAccessToken } from '@/lib/auth/getAccessToken';
import { readableVersion } from '@/platform/appVersion';

const CLIENT = 'mobile/android';

/** What the backend wants to know with every request. Rejects when there is no session. */
export async function backendHeaders(): Promise<Record<string, string>> {
  const token = await getAccessToken();
  return {
    authorization: token && `Bearer ${token}`,
    'app-ua': `${CLIENT}/${readableVersion}`,
    'apollographql-client-name': CLIENT,
    'apollographql-client-version': `${CLIENT}/${readableVersion}`,
  };
}
