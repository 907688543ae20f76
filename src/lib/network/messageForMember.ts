interface Refusal {
  message: string;
  extensions?: { code?: unknown };
}

/** A failure of a backend client, the sign-in service, the phone or the app itself. One that was stored has no class. */
interface Failure {
  message: string;
  name?: string;
  code?: unknown;
  graphQLErrors?: readonly Refusal[];
  response?: { errors?: readonly Refusal[] };
}

/** A breakdown names its cause for developers, and a bare code such as NOT_FOUND is nothing to read. */
const isForMember = ({ message, extensions }: Refusal) =>
  extensions?.code !== 'INTERNAL_SERVER_ERROR' && /\S\s+\S/.test(message);

/** A "BackendError" or the phone's "ERR_..." is for developers. Whoever has words for the member throws a plain error. */
const isTechnical = ({ code, name = 'Error' }: Failure) =>
  (name !== 'Error' && name.endsWith('Error')) || String(code).startsWith('ERR_');

const isFailure = (error: unknown): error is Failure =>
  typeof error === 'object' && error !== null && 'message' in error && typeof error.message === 'string';

/**
 * What a member may read of a failure, or nothing. Its message alone is meant for the logs: "Received status code
 * 502" tells a member nothing.
 */
export function messageForMember(error: unknown): string | undefined {
  if (!isFailure(error)) return undefined;
  const refusals = error.graphQLErrors ?? error.response?.errors ?? [];
  if (refusals.length || isTechnical(error)) return refusals.find(isForMember)?.message;
  return error.message || undefined;
}
