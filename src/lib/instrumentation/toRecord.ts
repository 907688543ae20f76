import { withoutInput } from './withoutInput';

function readable(_key: string, value: unknown): unknown {
  if (typeof value === 'string') return withoutInput(value);
  // Errors lose their text when they become JSON, and may carry a whole answer.
  return value instanceof Error ? { name: value.name, message: value.message, stack: value.stack } : value;
}

/** The form in which anything leaves the app for logs, reports and analytics. */
export const toRecord = (facts: object): string => JSON.stringify(facts, readable);
