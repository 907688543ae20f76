import { useEffect, useMemo, useState } from 'react';

import { WEB_AUTH_PASSTHROUGH_API_URL } from '@/constants/environment';
import { getAccessToken } from '@/lib/auth/getAccessToken';

interface PassThroughRequest {
  uri: string;
  method: 'POST';
  headers: { authorization: string };
  body: string;
}

/** The request for a page that needs to know the member. It is empty until the member's token is there. */
export function useTideraAuth(shouldAuthenticate: boolean, redirectUrl: string) {
  const [token, setToken] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (!shouldAuthenticate) return undefined;
    let isWanted = true;
    const keep = (read?: string) => {
      if (!isWanted) return;
      setToken(read);
      setHasFailed(!read);
    };
    getAccessToken().then(keep, () => keep());
    return () => {
      isWanted = false;
    };
  }, [shouldAuthenticate]);

  const params = useMemo(
    (): PassThroughRequest | Partial<PassThroughRequest> =>
      shouldAuthenticate && token
        ? {
            uri: WEB_AUTH_PASSTHROUGH_API_URL,
            method: 'POST',
            headers: { authorization: `Bearer ${token}` },
            body: JSON.stringify({ redirectUrl }),
          }
        : {},
    [redirectUrl, shouldAuthenticate, token],
  );
  return { params, isTokenReady: Boolean(token), hasFailed };
}
