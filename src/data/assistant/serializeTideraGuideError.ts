/*
 * Reduces a thrown value of unknown shape to a small flat record. Fields are read through textIn
 * and plainIn, so one of an unexpected type is left out, and the message, stack and cause then
 * pass through withoutSent.
 */
import { withoutSent } from '@/lib/instrumentation/withoutSent';
import { isRecord } from '@/lib/isRecord';

type Plain = string | number | boolean;

export interface TideraGuideErrorRecord {
  errorName: string;
  errorMessage: string;
  errorStack?: string;
  errorCause?: string;
  status?: Plain;
  statusCode?: Plain;
}

/**
 * An empty string counts as absent, so that the ?? chains move on to their next source.
 */
const textIn = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
const plainIn = (value: unknown): Plain | undefined =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? value : undefined;

/**
 * An Error without a message gives its name, so new TypeError() becomes 'TypeError'; the number
 * 503 becomes '503'.
 */
function describeCause(cause: unknown): string | undefined {
  if (cause instanceof Error) return textIn(cause.message) ?? textIn(cause.name);
  if (isRecord(cause)) return textIn(cause.message);
  const plain = plainIn(cause);
  return plain === undefined ? undefined : textIn(String(plain));
}

/** What a log may say about anything that was thrown. It repeats nothing of what was sent. */
export function serializeTideraGuideError(value: unknown, sent?: unknown): TideraGuideErrorRecord {
  const fields: Record<string, unknown> = isRecord(value) ? value : {};
  const errorStack = withoutSent(textIn(fields.stack) ?? '', sent);
  const errorCause = withoutSent(describeCause(fields.cause) ?? '', sent);
  // Compared with undefined below, so a status of 0 is kept, while an empty stack or cause is
  // dropped.
  const status = plainIn(fields.status);
  const statusCode = plainIn(fields.statusCode);
  return {
    errorName: textIn(fields.name) ?? (value instanceof Object ? value.constructor.name : typeof value),
    errorMessage: withoutSent(
      textIn(fields.message) ?? textIn(fields.error) ?? textIn(value) ?? 'Unknown Tidera Guide error',
      sent,
    ),
    ...(errorStack && { errorStack }),
    ...(errorCause && { errorCause }),
    ...(status !== undefined && { status }),
    ...(statusCode !== undefined && { statusCode }),
  };
}
