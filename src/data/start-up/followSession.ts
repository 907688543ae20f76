import type { ActorRefFrom } from 'xstate';

import { useSession } from '@/data/session/useSession';

import type { StartupMachine } from './StartupMachine';

/** The machine's stored state can be older than the session. The session is right. */
export function followSession(actor: ActorRefFrom<typeof StartupMachine>): void {
  const { loggedIn } = useSession.getState();
  if (loggedIn !== actor.getSnapshot().matches('Authorizing')) return;
  actor.send({ type: loggedIn ? 'SESSION_FOUND' : 'USER_LOG_OUT' });
}
