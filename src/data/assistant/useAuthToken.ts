import { useEffect, useState } from 'react';

import { getAccessToken } from '@/lib/auth/getAccessToken';
import { logger } from '@/lib/instrumentation/logger';

/** The member's token, renewed when it has expired; null without a session. */
export async function getAuthToken(): Promise<string | null> {
  try {
    return (await getAccessToken()) || null;
  } catch (error) {
    logger.error('[useAuthToken] No auth token found:', { error });
    return null;
  }
}

/** `authToken` tells whether the member can ask at all. Each request reads a fresh one. */
export function useAuthToken() {
  const [authToken, setAuthToken] = useState<string | null>(null);
  useEffect(() => {
    let isGone = false;
    void getAuthToken().then((token) => {
      if (!isGone) setAuthToken(token);
    });
    return () => {
      isGone = true;
    };
  }, []);
  return { authToken, getAuthToken };
}
