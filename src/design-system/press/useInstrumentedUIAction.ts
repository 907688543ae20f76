import { useMemo } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { monitoring } from '@/platform/monitoring';

import type { UIAction } from './UIAction';

type Handler<Args extends unknown[], Result> = (...args: Args) => Result;

/** Reports a press under its element id before the handler runs. Without a handler there is nothing to press. */
export function useInstrumentedUIAction<Args extends unknown[], Result>(
  elementId: string | undefined,
  action: UIAction,
  handler: Handler<Args, Result> | undefined,
): Handler<Args, Result> | undefined {
  return useMemo(() => {
    if (!handler || !elementId) return handler;
    const name = `${elementId}.${action}`;
    return (...args) => {
      monitoring.recordAction(name, { type: 'tap' });
      logger.info(`[UIAction - Fired] ${name}`, {
        logType: 'ui-action',
        actionPhase: 'fired',
        elementId,
        actionName: action,
      });
      return handler(...args);
    };
  }, [action, elementId, handler]);
}
