import type { FetchResult } from '@apollo/client/core';

import { BackendError } from './BackendError';

/** Gives a reply's data, and rejects where the cache client would resolve a write that the backend has refused. */
export async function unlessRefused<Data>(reply: Promise<FetchResult<Data>>): Promise<Data> {
  const { data, errors = [] } = await reply;
  if (data && !errors.length) return data;
  throw new BackendError(errors[0]?.message ?? 'The backend gave no answer.', {
    status: 200,
    errors: errors.map(({ message, path, extensions }) => ({ message, path, extensions })),
  });
}
