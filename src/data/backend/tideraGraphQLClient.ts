import {
  type ApolloCache,
  ApolloClient,
  ApolloLink,
  HttpLink,
  type MutationOptions,
  type Operation,
  type OperationVariables,
  type WatchQueryOptions,
} from '@apollo/client/core';
import { setContext } from '@apollo/client/link/context';
import { getOperationAST } from 'graphql';

import { GRAPHQL_API_URL } from '@/constants/environment';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { withoutInput } from '@/lib/instrumentation/withoutInput';
import { withoutSent } from '@/lib/instrumentation/withoutSent';
import { createMemberMap } from '@/lib/memberStore';
import { answerInTime } from '@/lib/network/answerInTime';
import { askTwice } from '@/lib/network/askTwice';
import { fetchWhole } from '@/lib/network/fetchWhole';

import { BackendError } from './BackendError';
import { backendHeaders } from './backendHeaders';
import { errorLink } from './errorLink';
import { isJustAnswered, noteOperation } from './justAnswered';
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

/** When each question was last answered. */
const answeredAt = createMemberMap<string, number>('answeredAt');
const keyOf = (name?: string, variables: OperationVariables = {}) => `${name} ${JSON.stringify(variables)}`;

const noteAnswers = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    if (!answer.errors) answeredAt.set(keyOf(operation.operationName, operation.variables), Date.now());
    return answer;
  }),
);

const sendWith = (ask: typeof fetch) =>
  new HttpLink({ uri: GRAPHQL_API_URL, fetch: (...request) => answerInTime(ask(...request)) });

const isMutation = ({ query }: Operation) => getOperationAST(query)?.operation === 'mutation';

/** What the cache has just got for one view serves those that come a moment later. */
class SharingClient<Stored> extends ApolloClient<Stored> {
  override watchQuery<T, Variables extends OperationVariables>(options: WatchQueryOptions<Variables, T>) {
    const name = getOperationAST(options.query)?.name?.value;
    const isShared =
      options.fetchPolicy === 'cache-and-network' &&
      isJustAnswered(answeredAt.get(keyOf(name, options.variables)) ?? 0);
    // Only this once: with other variables it asks the backend again.
    return super.watchQuery<T, Variables>(
      isShared
        ? { ...options, fetchPolicy: 'cache-first', initialFetchPolicy: options.fetchPolicy }
        : options,
    );
  }

  override mutate<Data, Variables extends OperationVariables, Context extends Record<string, unknown>>(
    options: MutationOptions<Data, Variables, Context>,
  ) {
    return super.mutate<Data, Variables, Context>(options).finally(() => noteOperation(options.mutation));
  }
}

export function tideraGraphQLClient<Stored>(cache: ApolloCache<Stored>): ApolloClient<Stored> {
  const isTraced = Math.random() * 100 < TRACED_RUNS_PERCENT;
  return new SharingClient({
    cache,
    link: ApolloLink.from([
      ...(isTraced ? [new OperationTracerLink()] : []),
      authenticationLink,
      errorLink,
      noteAnswers,
      dropAfterSignOut,
      dropQuotes,
      ApolloLink.split(isMutation, sendWith(fetchWhole), sendWith(askTwice)),
    ]),
    defaultOptions: {
      watchQuery: { fetchPolicy: 'cache-and-network', errorPolicy: 'all' },
      // A query that runs once can give one answer only, so it cannot give the cached one first.
      query: { fetchPolicy: 'network-only', errorPolicy: 'all' },
      mutate: { errorPolicy: 'all' },
    },
  });
}
