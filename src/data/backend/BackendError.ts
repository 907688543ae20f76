import type { GraphQLFormattedError } from 'graphql';

export interface Refusal {
  status: number;
  errors: Pick<GraphQLFormattedError, 'message' | 'path' | 'extensions'>[];
}

/** What went wrong with a request. It holds nothing of what was sent or answered, for errors go to the logs. */
export class BackendError extends Error {
  constructor(
    message: string,
    readonly response?: Refusal,
  ) {
    super(message);
    this.name = 'BackendError';
  }
}
