import type { Query } from '@tanstack/react-query';

import { SECOND_MS } from '@/lib/dateHelper/units';

/**
 * As a query's `refetchInterval`: what could not be loaded is asked for again while the member sees that it is missing.
 * For what shows nothing then, so that nobody could ask for it by hand.
 */
export const refetchWhileFailed = ({ state }: Pick<Query, 'state'>): number | false =>
  state.status === 'error' && 30 * SECOND_MS;
