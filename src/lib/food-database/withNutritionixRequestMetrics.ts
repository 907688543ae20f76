/*
 * Runs a request and writes one log line about its outcome, duration and whether the result was
 * empty. The answer or the error then goes on to the caller unchanged.
 */
import { logger } from '@/lib/instrumentation/logger';

import { FoodDatabaseHttpError } from './FoodDatabaseHttpError';

export const NUTRITIONIX_REQUEST_LOG_MESSAGE = '[nutritionix-api] request';

const REASONS = new Map([
  [400, 'nutritionix_bad_request'],
  [401, 'nutritionix_unauthorized'],
  [403, 'nutritionix_forbidden'],
  [404, 'nutritionix_not_found'],
  [409, 'nutritionix_conflict'],
  [500, 'nutritionix_server_error'],
]);

function getFailureReason(error: unknown): string {
  if (!(error instanceof FoodDatabaseHttpError)) return 'unexpected_error';
  // Comes before the status, which a timeout does not have.
  if (error.isTimeout) return 'nutritionix_timeout';
  // A missing status is looked up as 0, which has no entry; like an unlisted one such as 429, it
  // ends as `nutritionix_api_error`.
  return REASONS.get(error.status ?? 0) ?? 'nutritionix_api_error';
}

interface Options<Answer> {
  remoteUserId: string;
  getResultCount?: (answer: Answer) => number;
}

/** Logs how a request went, without what was asked for. */
export async function withNutritionixRequestMetrics<Answer>(
  endpoint: string,
  { getResultCount, remoteUserId }: Options<Answer>,
  request: () => Promise<Answer>,
): Promise<Answer> {
  const start = performance.now();
  const requestedAt = new Date().toISOString();
  const log = (outcome: { result: string; emptyResult: string; reason?: string }) =>
    logger.info(NUTRITIONIX_REQUEST_LOG_MESSAGE, {
      endpoint,
      source: 'mobile',
      remoteUserId,
      requestedAt,
      remoteUser: remoteUserId === '0' ? 'anonymous' : 'known',
      durationMs: Math.round(performance.now() - start),
      ...outcome,
    });
  let answer: Answer;
  try {
    answer = await request();
  } catch (error) {
    log({ result: 'failed', reason: getFailureReason(error), emptyResult: 'unknown' });
    throw error;
  }
  // Stays outside the `try`, so an error from counting is not logged as a failed request. A count
  // of 0 gives "true", and no counter gives "unknown".
  log({
    result: 'succeeded',
    emptyResult: getResultCount ? String(getResultCount(answer) === 0) : 'unknown',
  });
  return answer;
}
