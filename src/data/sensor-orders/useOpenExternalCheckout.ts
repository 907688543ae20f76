/*
 * Trades a path for a handoff link from the backend and opens that link, one request at a time. A
 * failure is logged and not thrown on, so the caller's promise resolves either way.
 */
import { useCallback, useRef, useState } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GenerateMobileExternalPurchaseHandoff } from '@/data/user/graphql/GenerateMobileExternalPurchaseHandoff';
import { logger } from '@/lib/instrumentation/logger';
import { openUrl } from '@/platform/openUrl';

const CHANNEL = 'android_external_purchase';

/** Opens a path of the web app in the phone's browser, where the member finds herself signed in and can buy. */
export function useOpenExternalCheckout() {
  // The ref changes at once, while the state shows only after a render. A second tap in between
  // would pass a check on the state.
  const isUnderWay = useRef(false);
  const [isOpeningCheckout, setIsOpeningCheckout] = useState(false);
  const openExternalCheckout = useCallback(async (redirectPath: string) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsOpeningCheckout(true);
    try {
      const input = { channel: CHANNEL, redirectPath };
      const answer = await graphqlRequestClient.request(GenerateMobileExternalPurchaseHandoff, { input });
      // An empty answer joins the failed requests in the catch below.
      if (!answer.generateMobileExternalPurchaseHandoff) throw new Error('No link');
      await openUrl(answer.generateMobileExternalPurchaseHandoff.url);
    } catch (error) {
      logger.error('useOpenExternalCheckout - failed to open external checkout', { error, redirectPath });
    } finally {
      isUnderWay.current = false;
      setIsOpeningCheckout(false);
    }
  }, []);
  return { openExternalCheckout, isOpeningCheckout };
}
