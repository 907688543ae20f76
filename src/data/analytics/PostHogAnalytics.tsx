/*
 * Ties the analytics client to the member's consent. The component first works out whether the
 * preference is known, and useClient loads or reuses a client only if it is known and positive. An
 * effect then opts the client in or out and identifies the member, and only after that may
 * usePersonProperties record anything. Events captured in the meantime wait in posthog until a
 * client takes them or they are dropped.
 */
import { useEffect, useState } from 'react';

import { useSession } from '@/data/session/useSession';
import { useMe } from '@/data/user/useMe';
import { useUserValue } from '@/data/user/useUserValue';
import { useSetPosthogLoaded } from '@/lib/feature-flags/FeatureFlagsContext';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { loadPosthogClient } from '@/lib/posthog/loadPosthogClient';
import { posthog } from '@/lib/posthog/posthog';
import type { PosthogClient } from '@/lib/posthog/PosthogClient';
import { configuration } from '@/platform/configuration';

import { usePersonProperties } from './usePersonProperties';

const ALLOWED = { allowAnalytics: true };

/** Nothing is loaded, let alone sent, for a member who has switched analytics off. A new member gets the same client. */
function useClient(isAllowed: boolean): PosthogClient | undefined {
  const [client, setClient] = useState<PosthogClient>();
  const setPosthogLoaded = useSetPosthogLoaded();
  useEffect(() => {
    if (!isAllowed) return undefined;
    // Reached when consent returns after a pause, and also right after setClient below, as client
    // is a dependency of this effect.
    if (client) {
      posthog.setClient(client);
      return undefined;
    }
    if (!configuration.POSTHOG_WRITEONLY_API_KEY || !configuration.POSTHOG_URL) {
      logger.warn('[PostHogAnalytics] Without a key and an address no analytics are sent');
      // No client will come in this case, so the waiting events would otherwise be held for
      // nothing.
      posthog.dropWaiting();
      return undefined;
    }
    let isWanted = true;
    const start = async () => {
      const Client = await loadPosthogClient();
      // Consent may have gone, or the component may have been unmounted, while the code was
      // loading. The cleanup has then cleared isWanted, and no client is made.
      if (!isWanted) return;
      // posthog outlives this component, so after a new mount its client is taken over instead of
      // a second one being built.
      const next = posthog.getClient() ?? new Client();
      posthog.setClient(next);
      setClient(next);
      setPosthogLoaded(next);
      next.reloadFeatureFlags();
    };
    start().catch((error) => sendErrorReport(error, 'PostHogAnalytics'));
    return () => {
      isWanted = false;
    };
  }, [client, isAllowed, setPosthogLoaded]);
  return client;
}

/** Records what the member does, as long as they allow it, and loads the flags that are meant for them. */
export function PostHogAnalytics({ isNavigationReady }: { isNavigationReady: boolean }) {
  const { me } = useMe();
  const [preference] = useUserValue<Partial<typeof ALLOWED>>('analytics_preference', ALLOWED);
  // A stored preference without allowAnalytics counts as a refusal.
  const isAllowed = Boolean(preference.allowAnalytics);
  const isSignedIn = useSession((session) => session.loggedIn);
  // The preference comes with the member. Before a sign-in there is nobody to have one.
  const isKnown = isNavigationReady && (me !== null || !isSignedIn);
  const client = useClient(isKnown && isAllowed);
  useEffect(() => {
    // While the preference is unknown the events are kept, since they may still turn out to be
    // allowed.
    if (isKnown && !isAllowed) posthog.dropWaiting();
  }, [isAllowed, isKnown]);
  const [isOn, setIsOn] = useState(false);

  // Single values make the effect below run when one of them changes, not whenever me is a new
  // object.
  const { analyticsId, email = null } = me ?? {};
  const referralCode = me?.referralCode?.code ?? null;
  useEffect(() => {
    if (!client || !isKnown) return;
    const follow = async () => {
      // Has to finish before identify, so that the client is opted in by the time it is told who
      // the member is. Without a member it is opted in but identifies nobody.
      await (isAllowed ? client.optIn() : client.optOut());
      if (isAllowed && analyticsId) client.identify(analyticsId, { email, referralCode });
      setIsOn(isAllowed);
    };
    follow().catch((error) => sendErrorReport(error, 'PostHogAnalytics'));
  }, [analyticsId, client, email, isAllowed, isKnown, referralCode]);

  // isOn changes only after the opt-out has finished. Checking isAllowed as well stops the
  // recording in the very render that brings the refusal.
  usePersonProperties(isOn && isAllowed);
  return null;
}
