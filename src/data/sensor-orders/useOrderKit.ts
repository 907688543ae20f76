import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { queryClient } from '@/data/backend/queryClient';
import { CreateAdhocCgmOrder } from '@/data/sensors/graphql/CreateAdhocCgmOrder';
import { useMe } from '@/data/user/useMe';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { attemptRequestWithRetries } from '@/lib/network/attemptRequestWithRetries';
import { showNotice } from '@/lib/notices';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { type CgmOrder, getLatestCGMOrderQuery, LATEST_ORDER_KEY } from './sensorOrders';

const STELO_KIT = 'cgm-us-dexcom-stelo-adhoc_box-202410';

interface Options {
  onEnd: () => void;
  refetchOnPurchase: () => Promise<unknown>;
}

async function buyKit(stripeCustomerId: string): Promise<void> {
  const isStillSignedIn = watchSignOut();
  // One whose last load has failed may be old, and would make a newer one look like this one.
  const known = queryClient.getQueryState<CgmOrder | null>(LATEST_ORDER_KEY);
  const lastOrder = known?.status === 'success' ? known.data : undefined;
  try {
    const input = { stripeCustomerId, ecomProductSku: STELO_KIT };
    await graphqlRequestClient.request(CreateAdhocCgmOrder, { input });
  } catch (error) {
    if (lastOrder === undefined || !mayHaveWorked(error)) throw error;
    // Only the answer may have been lost: then there is a new order. The line may need a moment to come back.
    const order = await attemptRequestWithRetries(getLatestCGMOrderQuery, isStillSignedIn).catch(() => null);
    if (!order || order.createdAt === lastOrder?.createdAt) throw error;
  }
}

/** Buys a kit with the member's card. The outcome is told also when the sheet has closed meanwhile. */
export function useOrderKit({ onEnd, refetchOnPurchase }: Options) {
  const customer = useMe().me?.stripeCustomerId;
  const { mutate, isPending } = useMutation({
    mutationFn: buyKit,
    onSuccess() {
      void refetchOnPurchase();
      onEnd();
      posthogCapture('Sensor menu - Successfully placed an order');
      showNotice({ text1: 'Successfully placed an order' });
    },
    onError(error) {
      void refetchOnPurchase(); // it may still come through, and nobody should buy a second kit
      onEnd();
      posthogCapture('Sensor menu - Failed to place the order');
      logger.error(`[useCreateAdHocCgmOrder] - ${error.message}`, { error });
      showNotice({ type: 'error', text1: 'Failed to place the order' });
    },
  });
  function order(): void {
    if (!customer) {
      sendErrorReport(new Error('stripeCustomerId is not defined'), 'OrderKitModal - handlePurchaseSubmit');
      return showNotice({ type: 'error', text1: 'Failed to place the order' });
    }
    posthogCapture('Sensor menu - Purchase button pressed', { productSku: STELO_KIT });
    mutate(customer);
  }
  return { order, isPending };
}
