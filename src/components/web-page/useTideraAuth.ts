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
  // Each try brings a record of its own, so that the page is asked for again also with the same token.
  const [auth, setAuth] = useState<{ token: string }>();
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!shouldAuthenticate) return undefined;
    let isWanted = true;
    const keep = (read?: string) => {
      if (!isWanted) return;
      setAuth(read === undefined ? undefined : { token: read });
      setHasFailed(!read);
    };
    getAccessToken().then(keep, () => keep());
    return () => {
      isWanted = false;
    };
  }, [attempt, shouldAuthenticate]);

  const params = useMemo(
    (): PassThroughRequest | Partial<PassThroughRequest> =>
      shouldAuthenticate && auth?.token
        ? {
            uri: WEB_AUTH_PASSTHROUGH_API_URL,
            method: 'POST',
            headers: { authorization: `Bearer ${auth.token}` },
            body: JSON.stringify({ redirectUrl }),
          }
        : {},
    [auth, redirectUrl, shouldAuthenticate],
  );
  const tryAgain = () => {
    setHasFailed(false);
    setAttempt((count) => count + 1);
  };
  return { params, isTokenReady: Boolean(auth?.token), hasFailed, tryAgain };
}
