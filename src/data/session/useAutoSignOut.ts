import { useEffect } from 'react';

import { onSignOutEvent } from './signOutEvent';
import { useSession } from './useSession';
import { useSignOut } from './useSignOut';

/** Signs the member out when the backend no longer takes their session. */
export function useAutoSignOut(): void {
  const signOut = useSignOut();
  useEffect(
    () =>
      onSignOutEvent(() => {
        if (useSession.getState().loggedIn) void signOut({ isForced: true });
      }),
    [signOut],
  );
}
