import { type LogContext, type LogLevel, monitoring } from '@/platform/monitoring';

type Details =
  | [context?: LogContext]
  | [kind: string, message?: string, stack?: string, context?: LogContext];

const write =
  (level: LogLevel) =>
  (message: string, ...details: Details): void => {
    const [first, errorMessage, stack, context] = details;
    if (typeof first !== 'string') return monitoring.log(level, message, first ?? {});
    monitoring.log(level, message, { ...context, error: { kind: first, message: errorMessage, stack } });
  };

/** Lines for the monitoring service. They carry ids and counts, never what a member entered. */
export const logger = {
  debug: write('debug'),
  info: write('info'),
  warn: write('warn'),
  error: write('error'),
};
