/*
 * Links and unlinks a LibreView account and reduces each try to one of three outcomes. Both
 * exported functions hand their mutation to `attempt`, which passes it to `writeOrFind` along with
 * a look at the sensor status, so that the wished state can be found there too. Failures are
 * logged and returned as an outcome, so callers must look at the result instead of catching.
 */
import { cacheClient } from '@/data/backend/cacheClient';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { GetStartupData } from '@/data/start-up/graphql/GetStartupData';
import { logger } from '@/lib/instrumentation/logger';

import { ConnectLibreView } from './graphql/ConnectLibreView';
import { DisconnectLibreView } from './graphql/DisconnectLibreView';

/**
 * The shape of both mutations' answers and of what `hasLink` finds, so that `attempt` can judge
 * them alike.
 */
interface Change {
  success?: boolean | null;
  error?: string | null;
}

/** A refusal is the partner's answer; a failure is that there was none. */
type LibreViewOutcome = 'done' | 'refused' | 'failed';

/** Whether the backend now has what the member wished. */
async function hasLink(isWanted: boolean): Promise<Change | null> {
  const { sensorStatus } = await graphqlRequestClient.request(GetStartupData);
  // A missing status counts as not linked: it confirms an unlinking, but never a linking. Null
  // means that the wished state is not there.
  return Boolean(sensorStatus?.isConnected) === isWanted ? { success: true } : null;
}

async function attempt(
  name: string,
  isLinking: boolean,
  run: () => Promise<Change | null | undefined>,
): Promise<LibreViewOutcome> {
  try {
    const change = await writeOrFind(run, () => hasLink(isLinking));
    if (change?.success) return 'done';
    // A `success` that is false or missing raises no exception, so it has to be told apart here.
    logger.error(`[${name}] Refused`, { error: change?.error });
    return 'refused';
  } catch (error) {
    logger.error(`[${name}] Mutation error`, { error });
    return 'failed';
  }
}

/** Links the member's LibreView account. */
export const connectLibreView = (email: string): Promise<LibreViewOutcome> =>
  attempt('connectLibreView', true, async () => {
    const variables = { input: { libreViewEmail: email.trim() } };
    return (await unlessRefused(cacheClient.mutate({ mutation: ConnectLibreView, variables })))
      .connectLibreView;
  });

export const disconnectLibreView = (): Promise<LibreViewOutcome> =>
  attempt(
    'disconnectLibreView',
    false,
    async () =>
      (await unlessRefused(cacheClient.mutate({ mutation: DisconnectLibreView }))).disconnectLibreView,
  );
