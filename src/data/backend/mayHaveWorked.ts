import { BackendError, type Refusal } from './BackendError';

/** The backend broke down, perhaps only after it had done what it was asked for. */
export const isFault = ({ extensions }: Refusal['errors'][number]): boolean =>
  extensions?.code === 'INTERNAL_SERVER_ERROR';

/** A write that failed without a refusal: it may have reached the backend all the same. */
export function mayHaveWorked(error: unknown): boolean {
  const errors = (error instanceof BackendError && error.response?.errors) || [];
  return !errors.length || errors.some(isFault);
}
