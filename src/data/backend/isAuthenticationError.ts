import type { GraphQLFormattedError } from 'graphql';

/** The backend does not take the member's token. Older parts of it say so beside the extensions, or only in words. */
export const isAuthenticationError = (
  error: Pick<GraphQLFormattedError, 'message' | 'extensions'> & { code?: unknown },
): boolean =>
  error.code === 'unauthorized' ||
  error.extensions?.code === 'UNAUTHENTICATED' ||
  /not authorized/i.test(error.message);
