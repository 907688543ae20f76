import type { GetCgmRequirementsMetQuery } from '@/data/gql/graphql';

import type { CgmOrder, CgmSubscription } from './sensorOrders';

const ONE_TIME_ORDER = 'us_adhoc_cgm_order';
/** In these states an order is over. */
const TERMINAL_STATES = ['abandoned', 'refunded', 'complete', 'order_cancelled', 'error'];

interface Supply {
  requirements?: GetCgmRequirementsMetQuery['getCgmRequirementsMetV2'] | null;
  subscription?: Pick<CgmSubscription, 'status'> | null;
  latestOrder?: { type: string; items: Pick<CgmOrder['items'][number], 'status'>[] } | null;
}

/** Whether the member can order a single kit: without a subscription, and one order after the other. */
export function canOrderKit({ requirements, subscription, latestOrder }: Supply): boolean {
  if (!requirements?.dexcom && !requirements?.abbott) return false;
  if (subscription?.status === 'active') return false;
  if (latestOrder?.type !== ONE_TIME_ORDER) return true;
  const [first] = latestOrder.items;
  return !first || TERMINAL_STATES.includes(first.status);
}
