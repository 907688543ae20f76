import { withoutInput } from '@/lib/instrumentation/withoutInput';

/** The text of a failure, for the logs. */
export const failureText = (failure: unknown): string => withoutInput(String(failure));
