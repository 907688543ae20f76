import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { logger } from '@/lib/instrumentation/logger';

import { ConnectLibreView } from './graphql/ConnectLibreView';
import { DisconnectLibreView } from './graphql/DisconnectLibreView';

interface Change {
  success?: boolean | null;
  error?: string | null;
}

/** A refusal is the partner's answer; a failure is that there was none. */
type LibreViewOutcome = 'done' | 'refused' | 'failed';

async function attempt(
  name: string,
  run: () => Promise<Change | null | undefined>,
): Promise<LibreViewOutcome> {
  try {
    const change = await run();
    if (change?.success) return 'done';
    logger.error(`[${name}] Refused`, { error: change?.error });
    return 'refused';
  } catch (error) {
    logger.error(`[${name}] Mutation error`, { error });
    return 'failed';
  }
}

/** Links the member's LibreView account. */
export const connectLibreView = (email: string): Promise<LibreViewOutcome> =>
  attempt('connectLibreView', async () => {
    const variables = { input: { libreViewEmail: email.trim() } };
    return (await unlessRefused(cacheClient.mutate({ mutation: ConnectLibreView, variables })))
      .connectLibreView;
  });

export const disconnectLibreView = (): Promise<LibreViewOutcome> =>
  attempt(
    'disconnectLibreView',
    async () =>
      (await unlessRefused(cacheClient.mutate({ mutation: DisconnectLibreView }))).disconnectLibreView,
  );
