/*
 * Asks on mount who the stored session belongs to, saves the answer and lets the start-up machine
 * follow it. A refused renewal later on starts the same round again. A failure is ignored if a
 * sign-out came in between, leaves the session alone if the connection is to blame, and otherwise
 * signs out whoever was logged in.
 */
import { useEffect } from 'react';

import { useSession } from '@/data/session/useSession';
import { useSignOut } from '@/data/session/useSignOut';
import { followSession } from '@/data/start-up/followSession';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { getAuthenticatedUser } from '@/lib/auth/getAuthenticatedUser';
import { onSessionRefused } from '@/lib/auth/sessionRefusedEvent';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { isConnectedToInternet } from '@/lib/network/isConnectedToInternet';
import { isAuthNetworkError } from '@/lib/network/isNetworkError';

/**
 * Confirms the stored session with the sign-in service, at the start and when it could not be renewed. Only a refusal
 * ends it, never a lost connection.
 */
export function SessionManager() {
  const signOut = useSignOut();
  const actor = StartupMachineContext.useActorRef();

  useEffect(() => {
    let isConfirming = false;

    async function confirmSession() {
      // Both this and wasLoggedIn are taken before the request, as either may change while it
      // runs. An answer that arrives after a sign-out must not start another one.
      const isStillSignedIn = watchSignOut();
      const wasLoggedIn = useSession.getState().loggedIn;
      try {
        const user = await getAuthenticatedUser();
        await useSession.getState().saveSession(user, false);
        followSession(actor);
      } catch (error) {
        if (!isStillSignedIn()) return;
        logger.error('[SessionManager] Error getting current authenticated user', { error });
        const isNetworkError = isAuthNetworkError(error);
        // Either sign of a lost connection is enough to keep the session: the kind of error or the
        // state of the network.
        const hasInternetConnection = await isConnectedToInternet();
        if (isNetworkError || !hasInternetConnection) {
          logger.warn('[SessionManager] Network error detected - preserving session', {
            error,
            isAuthNetworkError: isNetworkError,
            hasInternetConnection,
          });
        } else if (wasLoggedIn) {
          logger.warn('[SessionManager] Non-network authentication error, signing out', { error });
          await signOut({ isForced: true });
        }
      }
    }
    async function confirmOnce() {
      if (isConfirming) return; // a confirmation is refused as any other request is
      isConfirming = true;
      await confirmSession();
      isConfirming = false;
    }
    void confirmOnce();
    return onSessionRefused(() => {
      // Read when the event arrives, so the effect need not run again at each sign-in. Without a
      // member there is nothing to confirm.
      if (useSession.getState().loggedIn) void confirmOnce();
    });
  }, [actor, signOut]);

  return null;
}
