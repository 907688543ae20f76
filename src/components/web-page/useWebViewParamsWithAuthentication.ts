import { useEffect, useMemo, useState } from 'react';

import { API_URL, WEB_AUTH_PASSTHROUGH_API_URL } from '@/constants/environment';
import { logger } from '@/lib/instrumentation/logger';
import { answerInTime } from '@/lib/network/answerInTime';
import { version } from '@/platform/appVersion';
import type { WebPageSource } from '@/platform/WebPage';

import { useTideraAuth } from './useTideraAuth';

const OWN_ORIGINS = [API_URL, WEB_AUTH_PASSTHROUGH_API_URL].filter(Boolean).map((url) => new URL(url).origin);
const USER_AGENT = { applicationNameForUserAgent: `TideraApp/${version}` };
const PRIVATE = { ...USER_AGENT, incognito: true, originWhitelist: ['*'] };

interface Options {
  shouldAuthenticateIfNeeded: boolean;
  /** An address, or a path of the web app. */
  relativeUrl: string;
}

/** A page that the request was led on to belongs to its own site, not to the web app's. */
function siteOf({ redirected, url }: Response): string {
  // Android does not tell whether a request was led on, only where it ended.
  const isOwn = redirected === false || OWN_ORIGINS.includes(new URL(url).origin);
  return isOwn ? API_URL : url;
}

/** What a web view shows: the page itself, or what the backend gives for it to this member. Until then nothing. */
export function useWebViewParamsWithAuthentication({ shouldAuthenticateIfNeeded, relativeUrl }: Options) {
  const {
    params,
    isTokenReady,
    hasFailed: hasNoToken,
    tryAgain,
  } = useTideraAuth(shouldAuthenticateIfNeeded, relativeUrl);
  const [page, setPage] = useState<WebPageSource>();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    const { uri, ...request } = params;
    if (!uri) return undefined;
    let isWanted = true;
    const load = async () => {
      const response = await fetch(uri, request);
      const html = await response.text();
      if (isWanted && html) setPage({ html, baseUrl: siteOf(response) });
      if (isWanted) setHasFailed(!html);
    };
    answerInTime(load()).catch((error: unknown) => {
      const { message } = error instanceof Error ? error : new Error('Unknown error');
      logger.error('[getAndroidHtmlForWeb] Error fetching Android HTML', { error: message });
      if (isWanted) setHasFailed(true);
    });
    return () => {
      isWanted = false;
    };
  }, [params]);

  const publicPage = useMemo(() => ({ uri: new URL(relativeUrl, API_URL).toString() }), [relativeUrl]);
  return {
    source: shouldAuthenticateIfNeeded ? page : publicPage,
    extraWebViewParams: shouldAuthenticateIfNeeded ? PRIVATE : USER_AGENT,
    isAuthenticated: isTokenReady,
    hasFailed: hasNoToken || hasFailed,
    refetch() {
      setHasFailed(false);
      tryAgain();
    },
  };
}
