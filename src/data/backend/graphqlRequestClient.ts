/*
 * Sends a typed document as a POST and gives back its data, or throws a BackendError whose message
 * is fit to show and log. A request takes the headers first, then asks, reads the whole body
 * within a time limit, notes that the operation has ended, and last checks that the member is
 * still signed in. Queries may be sent twice, other operations once.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { type ExecutionResult, getOperationAST, print } from 'graphql';

import { GRAPHQL_API_URL } from '@/constants/environment';
import { useAppUpdateStore } from '@/data/app-update/useAppUpdateStore';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { withoutInput } from '@/lib/instrumentation/withoutInput';
import { withoutSent } from '@/lib/instrumentation/withoutSent';
import { answerInTime } from '@/lib/network/answerInTime';
import { askTwice } from '@/lib/network/askTwice';
import { fetchWhole } from '@/lib/network/fetchWhole';

import { BackendError } from './BackendError';
import { backendHeaders } from './backendHeaders';
import { noteOperation } from './justAnswered';

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Gives the answer's data, or throws with all that the answer says of its failure. */
async function readAnswer<Data>(answer: Response, sent?: object): Promise<Data> {
  // A body that cannot be read or parsed becomes null, so an HTML page with status 502 ends as
  // "Backend error (Code: 502)" and not as a parse error that quotes it.
  const result: ExecutionResult<Data> | null = await answer
    .text()
    .then(JSON.parse)
    .catch(() => null);
  const errors = (result?.errors ?? []).map(({ message, path, extensions }) => ({
    message: withoutSent(withoutInput(message), sent),
    path,
    extensions,
  }));
  const { status } = answer;
  if (errors.some(({ extensions }) => extensions?.code === 'APP_VERSION_NOT_SUPPORTED'))
    useAppUpdateStore.getState().setShouldShowUpdateScreen(true);
  // Data that comes along with errors is not handed out: a partial answer counts as a failure.
  if (answer.ok && result?.data && !errors.length) return result.data;
  const message = answer.ok && errors[0] ? errors[0].message : `Backend error (Code: ${status})`;
  throw new BackendError(message, { status, errors });
}

/** Sends one operation to the backend. Every read and write of the app that needs no cache of objects goes this way. */
export const graphqlRequestClient = {
  async request<Data, Variables extends object>(
    document: TypedDocumentNode<Data, Variables>,
    ...[variables]: {} extends Variables ? [variables?: Variables] : [variables: Variables]
  ): Promise<Data> {
    // The watch starts before the first await, so that a sign-out while the headers are fetched is
    // noticed, too.
    const isStillSignedIn = watchSignOut();
    const headers = await backendHeaders().catch((error) => {
      throw new BackendError(`no_access_token: ${messageOf(error)}`);
    });
    const { name, operation } = getOperationAST(document) ?? {};
    // Repeating a mutation could apply it twice. A document in which no single operation can be
    // determined is sent once as well.
    const ask = operation === 'query' ? askTwice : fetchWhole;
    const body = JSON.stringify({ query: print(document), variables, operationName: name?.value });
    const ending = new AbortController();
    const exchange = async () => {
      const answer = await ask(GRAPHQL_API_URL, {
        method: 'POST',
        headers: { ...headers, 'content-type': 'application/json' },
        body,
        signal: ending.signal,
      }).catch(() => {
        throw new BackendError('Network request failed');
      });
      return readAnswer<Data>(answer, variables);
    };
    // The time limit spans both the sending and the reading of the body. The operation is noted
    // after a failure, too, because a mutation whose answer was lost may have changed what was
    // read before.
    const data = await answerInTime(exchange(), ending).finally(() => noteOperation(document));
    // Nobody may keep for the next member what was asked for the last one.
    if (!isStillSignedIn()) throw new BackendError('The member has signed out.');
    return data;
  },
};
