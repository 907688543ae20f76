import { type ApolloCache, ApolloClient, ApolloLink, HttpLink } from '@apollo/client/core';
import { setContext } from '@apollo/client/link/context';

import { GRAPHQL_API_URL } from '@/constants/environment';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { withoutInput } from '@/lib/instrumentation/withoutInput';
import { withoutSent } from '@/lib/instrumentation/withoutSent';
import { answerInTime } from '@/lib/network/answerInTime';
import { fetchWhole } from '@/lib/network/fetchWhole';

import { BackendError } from './BackendError';
import { backendHeaders } from './backendHeaders';
import { errorLink } from './errorLink';
import { OperationTracerLink } from './OperationTracerLink';

const TRACED_RUNS_PERCENT = 30;

const authenticationLink = setContext(async (_operation, { headers }) => {
  const isStillSignedIn = watchSignOut();
  return { isStillSignedIn, headers: { ...headers, ...(await backendHeaders()) } };
});

/** What was asked for one member may neither reach the cache nor sign out the next one. */
const dropAfterSignOut = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    if (!operation.getContext().isStillSignedIn()) throw new BackendError('The member has signed out.');
    return answer;
  }),
);

/** A refusal may quote what was sent, and all errors go to the logs. */
const dropQuotes = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    const errors = answer.errors?.map((error) => ({
      ...error,
      message: withoutSent(withoutInput(error.message), operation.variables),
    }));
    return errors ? { ...answer, errors } : answer;
  }),
);

export function tideraGraphQLClient<Stored>(cache: ApolloCache<Stored>): ApolloClient<Stored> {
  const isTraced = Math.random() * 100 < TRACED_RUNS_PERCENT;
  return new ApolloClient({
    cache,
    link: ApolloLink.from([
      ...(isTraced ? [new OperationTracerLink()] : []),
      authenticationLink,
      errorLink,
      dropAfterSignOut,
      dropQuotes,
      new HttpLink({ uri: GRAPHQL_API_URL, fetch: (...request) => answerInTime(fetchWhole(...request)) }),
    ]),
    defaultOptions: {
      watchQuery: { fetchPolicy: 'cache-and-network', errorPolicy: 'all' },
      // A query that runs once can give one answer only, so it cannot give the cached one first.
      query: { fetchPolicy: 'network-only', errorPolicy: 'all' },
      mutate: { errorPolicy: 'all' },
    },
  });
}
