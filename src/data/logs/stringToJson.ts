import { logger } from '@/lib/instrumentation/logger';

/** Reads a stored payload. A text that is no JSON is logged and gives nothing, so that its log can still be shown. */
export function stringToJson<T>(text?: string | null): T | undefined {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch (e) {
    logger.error('[stringToJson] Error parsing payload', { e });
    return undefined;
  }
}
