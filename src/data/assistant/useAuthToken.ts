import { useEffect, useState } from 'react';

import { getAccessToken } from '@/lib/auth/getAccessToken';
import { SECOND_MS } from '@/lib/dateHelper/units';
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

const PAUSE_MS = 5 * SECOND_MS;

/**
 * `authToken` tells whether the member can ask at all. Each request reads a fresh one. A chat that was opened without
 * a network gets its token as soon as there is one, while it is `isWanted`.
 */
export function useAuthToken(isWanted = true) {
  const [authToken, setAuthToken] = useState<string | null>(null);
  const isMissing = isWanted && !authToken;
  useEffect(() => {
    if (!isMissing) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    const read = async () => {
      const token = await getAuthToken();
      if (isGone) return;
      if (token) setAuthToken(token);
      else timer = setTimeout(() => void read(), PAUSE_MS);
    };
    void read();
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [isMissing]);
  return { authToken, getAuthToken };
}
