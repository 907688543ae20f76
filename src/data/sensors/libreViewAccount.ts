import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { logger } from '@/lib/instrumentation/logger';

import { ConnectLibreView } from './graphql/ConnectLibreView';
import { DisconnectLibreView } from './graphql/DisconnectLibreView';

interface Change {
  success?: boolean | null;
  error?: string | null;
}

async function attempt(name: string, run: () => Promise<Change | null | undefined>): Promise<boolean> {
  try {
    const change = await run();
    if (change?.success) return true;
    logger.error(`[${name}] failed`, { error: change?.error });
  } catch (error) {
    logger.error(`[${name}] Mutation error`, { error });
  }
  return false;
}

/** Whether the member's LibreView account is linked now. */
export const connectLibreView = (email: string): Promise<boolean> =>
  attempt('connectLibreView', async () => {
    const variables = { input: { libreViewEmail: email.trim() } };
    return (await unlessRefused(cacheClient.mutate({ mutation: ConnectLibreView, variables })))
      .connectLibreView;
  });

export const disconnectLibreView = (): Promise<boolean> =>
  attempt(
    'disconnectLibreView',
    async () =>
      (await unlessRefused(cacheClient.mutate({ mutation: DisconnectLibreView }))).disconnectLibreView,
  );
