import { onError } from '@apollo/client/link/error';

import { useAppUpdateStore } from '@/data/app-update/useAppUpdateStore';
import { emitSignOutEvent } from '@/data/session/signOutEvent';
import { logger } from '@/lib/instrumentation/logger';

import { isAuthenticationError } from './isAuthenticationError';

/** An answer that is no JSON is quoted in the message of its error. */
const describe = (error: Error) => ({
  name: error.name,
  status: 'statusCode' in error ? error.statusCode : undefined,
  message: 'bodyText' in error ? 'The answer is no JSON.' : error.message,
});

/** Signs the member out when the backend refuses their token, and never for the network's sake. */
export const errorLink = onError(({ graphQLErrors = [], networkError }) => {
  if (networkError) {
    logger.info('[tideraApolloClient] Network error detected, preserving session', {
      networkError: describe(networkError),
    });
    return;
  }
  if (graphQLErrors.some(({ extensions }) => extensions?.code === 'APP_VERSION_NOT_SUPPORTED'))
    useAppUpdateStore.getState().setShouldShowUpdateScreen(true);
  if (graphQLErrors.some(isAuthenticationError)) {
    logger.error('[tideraApolloClient] Authentication error - signing out user', {
      graphQLErrors: graphQLErrors.map(({ message, extensions }) => ({ message, code: extensions?.code })),
    });
    emitSignOutEvent();
  }
});
