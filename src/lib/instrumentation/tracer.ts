import { type LogContext, monitoring } from '@/platform/monitoring';

import { logger } from './logger';

interface Options {
  /** Joins the span and the log line. */
  context?: LogContext;
  /** The share of visits to the app in which the runs are timed. */
  sampleRate?: number;
}

/** One number for all operations: a visit is timed as a whole or not at all. */
let draw = Math.random();

async function timed<Result>(operation: string, context: LogContext, run: () => Promise<Result>) {
  const startedAt = Date.now();
  const start = performance.now();
  const end = (hasFailed: boolean) => {
    const duration = performance.now() - start;
    monitoring.recordSpan(operation, { ...context, startedAt, duration, hasFailed });
    return duration;
  };
  try {
    const result = await run();
    logger.info(`[Tracer] [${operation}]`, {
      ...context,
      logType: 'tracer',
      operation,
      duration: end(false),
    });
    return result;
  } catch (error) {
    end(true);
    throw error;
  }
}

export const tracer = {
  /** Gives a function that does the same, and whose runs are timed in some visits to the app. */
  wrap:
    <Input extends unknown[], Result>(
      operation: string,
      run: (...input: Input) => Promise<Result>,
      { context = {}, sampleRate = 0.2 }: Options = {},
    ) =>
    (...input: Input): Promise<Result> =>
      draw < sampleRate ? timed(operation, context, () => run(...input)) : run(...input),

  /** Each return to the app is a new visit. */
  drawAgain: (): void => void (draw = Math.random()),
};
