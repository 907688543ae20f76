const WORDS = ['network', 'fetch', 'connection', 'timeout'];
const ERROR_WORDS = [...WORDS, 'econnrefused', 'enotfound', 'offline'];

interface ClientError {
  graphQLErrors: readonly { message: string }[];
  networkError: unknown;
}

const has = (words: string[], text: unknown) => {
  const lowerCased = typeof text === 'string' ? text.toLowerCase() : '';
  return words.some((word) => lowerCased.includes(word));
};

const isOfNormalisedCache = (error: unknown): error is ClientError =>
  error instanceof Error && 'graphQLErrors' in error && 'networkError' in error;

/** Whether a request failed for want of a network, which says nothing against the request. */
export function isNetworkError(error: unknown): boolean {
  if (isOfNormalisedCache(error)) {
    if (error.networkError || error.graphQLErrors.some(({ message }) => has(WORDS, message))) return true;
  }
  if (!(error instanceof Error)) return has(WORDS, error);
  return has(ERROR_WORDS, error.message) || has(ERROR_WORDS, error.name);
}

/** The same for the sign-in service, whose client has further words for it. */
export const isAuthNetworkError = (error: unknown): boolean =>
  isNetworkError(error) ||
  (error instanceof Error && has(['unable to reach', 'could not connect'], error.message));
