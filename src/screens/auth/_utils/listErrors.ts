type Shown = string | { message: string };

const isShown = (error: unknown): error is Shown =>
  typeof error === 'string' || (typeof error === 'object' && error !== null && 'message' in error);

/** Of whatever a sign-in has failed with, that which has words. */
export const listErrors = (errors: unknown): Shown[] => [errors].flat().filter(isShown);
