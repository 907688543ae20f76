import { useIsMutating, useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { CreateAdhocCgmOrder } from '@/data/sensors/graphql/CreateAdhocCgmOrder';
import { useMe } from '@/data/user/useMe';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { showNotice } from '@/lib/notices';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { type CgmOrder, getLatestCGMOrderQuery, LATEST_ORDER_KEY } from './sensorOrders';

const STELO_KIT = 'cgm-us-dexcom-stelo-adhoc_box-202410';
const ORDER_KEY = ['orderKit'];
/** Longer than for others: whoever hears of a failure by mistake pays twice. */
const SEARCH_MS = 10_000;

interface Options {
  onEnd: () => void;
  refetchOnPurchase: () => Promise<unknown>;
}

async function buyKit(stripeCustomerId: string): Promise<void> {
  // One whose last load has failed may be old, and would make a newer one look like this one.
  const known = queryClient.getQueryState<CgmOrder | null>(LATEST_ORDER_KEY);
  const lastOrder = known?.status === 'success' ? known.data : undefined;
  const buy = () =>
    graphqlRequestClient.request(CreateAdhocCgmOrder, {
      input: { stripeCustomerId, ecomProductSku: STELO_KIT },
    });
  const findNewOrder = async () => {
    const order = await getLatestCGMOrderQuery();
    return lastOrder !== undefined && order?.createdAt !== lastOrder?.createdAt && order;
  };
  await writeOrFind(buy, findNewOrder, SEARCH_MS);
}

/**
 * Buys a kit with the member's card. The outcome is told also when the sheet has closed meanwhile. Wherever it opens again,
 * the order is under way until the latest one has been read anew: only that keeps the member from buying a second kit.
 */
export function useOrderKit({ onEnd, refetchOnPurchase }: Options) {
  const customer = useMe().me?.stripeCustomerId;
  const isPending = useIsMutating({ mutationKey: ORDER_KEY }) > 0;
  const { mutate } = useMutation({
    mutationKey: ORDER_KEY,
    mutationFn: buyKit,
    onSuccess() {
      onEnd();
      posthogCapture('Sensor menu - Successfully placed an order');
      showNotice({ text1: 'Successfully placed an order' });
    },
    onError(error) {
      onEnd();
      posthogCapture('Sensor menu - Failed to place the order');
      logger.error(`[useCreateAdHocCgmOrder] - ${error.message}`, { error });
      showNotice({ type: 'error', text1: 'Failed to place the order' });
    },
    // Also after a failure: the order may still have come through.
    onSettled: refetchOnPurchase,
  });
  function order(): void {
    if (queryClient.isMutating({ mutationKey: ORDER_KEY })) return;
    if (!customer) {
      sendErrorReport(new Error('stripeCustomerId is not defined'), 'OrderKitModal - handlePurchaseSubmit');
      return showNotice({ type: 'error', text1: 'Failed to place the order' });
    }
    posthogCapture('Sensor menu - Purchase button pressed', { productSku: STELO_KIT });
    mutate(customer);
  }
  return { order, isPending };
}
