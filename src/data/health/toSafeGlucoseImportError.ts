import { BackendError } from '@/data/backend/BackendError';

export const GLUCOSE_IMPORT_ERROR_MESSAGE = 'Glucose import from the health app failed';
const CODE = /^\w{1,64}$/;

const isCode = (value: unknown): value is string => typeof value === 'string' && CODE.test(value);

/** Tells what kind of failure it was, and nothing of the readings that its own words may hold. */
export function toSafeGlucoseImportError(error: unknown): Error {
  const details: string[] = [];
  if (error instanceof BackendError && error.response) {
    const { status, errors } = error.response;
    const code = errors[0]?.extensions?.code;
    details.push(`status: ${status}`);
    if (isCode(code)) details.push(`code: ${code}`);
  }
  if (error instanceof Error && isCode(error.name)) details.push(`name: ${error.name}`);
  return new Error(GLUCOSE_IMPORT_ERROR_MESSAGE + (details.length ? ` (${details.join(', ')})` : ''));
}
