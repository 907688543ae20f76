/*
 * Turns whatever was caught into one or more messages and hands each to monitoring with a stack.
 * An error that gathers several is first split into a message for each of its parts, and a summary
 * line under the caller's context follows in any case. In the dev environment nothing is reported.
 */
import { TIDERA_ENV } from '@/constants/environment';
import { monitoring } from '@/platform/monitoring';

import { textOf } from './textOf';

interface GraphQLErrorLike {
  message: string;
  locations?: readonly { line: number; column: number }[];
  path?: readonly (string | number)[];
}

/** The form of the normalised-cache client's error, which gathers several. */
interface GatheredErrors {
  clientErrors: readonly Error[];
  graphQLErrors: readonly GraphQLErrorLike[];
  protocolErrors: readonly { message: string }[];
  networkError?: unknown;
}

/**
 * Goes by the fields and not by the class, so any object that has both passes.
 */
const isGathered = (cause: unknown): cause is GatheredErrors =>
  typeof cause === 'object' && cause !== null && 'graphQLErrors' in cause && 'clientErrors' in cause;

/**
 * Places 2:5 and 3:1 with the path user, meals, 0 give "Location: 2:5 3:1, Path: user.meals.0".
 */
const whereabouts = ({ locations, path }: GraphQLErrorLike) => {
  const places = locations?.map(({ line, column }) => `${line}:${column}`).join(' ') ?? 'unknown';
  return `Location: ${places}, Path: ${path?.join('.') ?? 'unknown'}`;
};

function messagesOf(cause: unknown, context: string): string[] {
  if (!isGathered(cause)) return [];
  const { clientErrors, graphQLErrors, protocolErrors, networkError } = cause;
  return [
    ...clientErrors.map(({ message }) => `[Apollo client error] - ${context}: Message: ${message}`),
    ...graphQLErrors.map(
      (error) => `[Apollo GraphQL error] - ${context}: Message: ${error.message}, ${whereabouts(error)}`,
    ),
    ...protocolErrors.map(({ message }) => `[Apollo protocol error] - ${context}: Message: ${message}`),
    ...(networkError ? [`[Apollo network error] - ${context}: Message: ${textOf(networkError)}`] : []),
  ];
}

function detailOf(cause: unknown): string {
  if (cause === null || cause === undefined) return 'Unknown Error';
  // Taking a field from null or undefined would throw, so both have returned above. A thrown
  // string has no message and goes on to textOf.
  const { message } = cause as { message?: unknown };
  return typeof message === 'string' && message ? message : textOf(cause);
}

/** Reports a caught error. It gives null, so that a handler may end with it as its own empty value. */
export function sendErrorReport(cause: unknown, context: string): null {
  if (TIDERA_ENV === 'dev') return null;
  // This stack leads to the handler that reports, not to the place where the cause was thrown.
  const stack = new Error().stack ?? '';
  // A gathered error with two GraphQL errors and nothing else makes three reports.
  for (const message of [...messagesOf(cause, context), `${context} - ${detailOf(cause)}`])
    monitoring.reportError(message, stack);
  return null;
}
