/*
 * Writes breadcrumbs as lines of the logger: type 'error' at error level, 'log' at info level, and
 * another type not at all.
 */
import type { LogContext } from '@/platform/monitoring';

import { logger } from './logger';

interface Options {
  metadata?: LogContext;
  type?: string;
}

export function leaveBreadcrumb(message: string, { metadata, type = 'log' }: Options = {}): void {
  if (type === 'error') logger.error(message, metadata);
  if (type === 'log') logger.info(message, metadata);
}

/**
 * Without a message of type string, as for null, nothing is written.
 */
export function leaveBreadcrumbFromError(error: unknown, metadata?: LogContext): void {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  if (typeof message === 'string') logger.error(message, metadata);
}
