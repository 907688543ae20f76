import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { CreateAdhocCgmOrder } from '@/data/sensors/graphql/CreateAdhocCgmOrder';
import { useMe } from '@/data/user/useMe';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { showNotice } from '@/lib/notices';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { delay } from '@/lib/promiseHelper';
import { rememberedJson } from '@/lib/storage/rememberedValues';

import { type CgmOrder, getLatestCGMOrderQuery, LATEST_ORDER_KEY } from './sensorOrders';

const STELO_KIT = 'cgm-us-dexcom-stelo-adhoc_box-202410';
const ORDER_KEY = ['orderKit'];
/** Longer than for others: whoever hears of a failure by mistake pays twice. */
const SEARCH_MS = 10_000;
/** So long the backend can still be at work on an order whose answer the app did not live to see. */
const LONGEST_ORDER_MS = 2 * MINUTE_MS;
const PAUSE_MS = 2 * SECOND_MS;

interface OrderUnderWay {
  pressedAt: number;
  /** When the latest order before it was made; null when there was none, nothing when that was not known. */
  lastOrder?: number | null;
}
/** Outlives the app's end in the middle of an order. */
const [readOrderUnderWay, noteOrderUnderWay] = rememberedJson<OrderUnderWay>('kitOrderUnderWay');

interface Options {
  onEnd: () => void;
  refetchOnPurchase: () => Promise<unknown>;
}

async function isOrderStored({ lastOrder }: OrderUnderWay): Promise<boolean> {
  const order = await getLatestCGMOrderQuery();
  return lastOrder !== undefined && !!order && order.createdAt !== lastOrder;
}

async function buyKit(stripeCustomerId: string): Promise<boolean> {
  // One whose last load has failed may be old, and would make a newer one look like this one.
  const known = queryClient.getQueryState<CgmOrder | null>(LATEST_ORDER_KEY);
  const lastOrder = known?.status === 'success' ? (known.data?.createdAt ?? null) : undefined;
  const underWay = { pressedAt: Date.now(), lastOrder };
  noteOrderUnderWay(underWay);
  const buy = () =>
    graphqlRequestClient.request(CreateAdhocCgmOrder, {
      input: { stripeCustomerId, ecomProductSku: STELO_KIT },
    });
  await writeOrFind(buy, () => isOrderStored(underWay), SEARCH_MS);
  return false;
}

const isOver = ({ pressedAt }: OrderUnderWay) => Date.now() > pressedAt + LONGEST_ORDER_MS;

/**
 * Waits for an order that was under way when the app ended, also for a network that tells what became of it. True for
 * one that had long come to its end: the member has another purpose now, and hears nothing of it.
 */
async function awaitOrder(underWay: OrderUnderWay): Promise<boolean> {
  const isStillSignedIn = watchSignOut();
  const isOld = isOver(underWay);
  const look = () => isOrderStored(underWay).catch(() => undefined);
  for (let isStored = await look(); !isStored; isStored = await look()) {
    const isLost = isStored === false && isOver(underWay);
    if (isLost && isOld) break;
    if (isLost || !isStillSignedIn()) throw new Error('The order has not come through.');
    await delay(PAUSE_MS);
  }
  return isOld;
}

/**
 * Buys a kit with the member's card. The outcome is told also when the sheet has closed meanwhile. Wherever it opens again,
 * the order is under way until the latest one has been read anew, also after a new start of the app: only that keeps the
 * member from buying a second kit.
 */
export function useOrderKit({ onEnd, refetchOnPurchase }: Options) {
  const customer = useMe().me?.stripeCustomerId;
  const isPending = useIsMutating({ mutationKey: ORDER_KEY }) > 0;
  const { mutate } = useMutation({
    mutationKey: ORDER_KEY,
    mutationFn: (order: string | OrderUnderWay) =>
      typeof order === 'string' ? buyKit(order) : awaitOrder(order),
    onMutate: watchSignOut,
    onSuccess(isOld) {
      if (isOld) return;
      onEnd();
      posthogCapture('Sensor menu - Successfully placed an order');
      showNotice({ text1: 'Successfully placed an order' });
    },
    onError(error, _order, isStillSignedIn) {
      if (!isStillSignedIn?.()) return; // nobody tells the next member
      onEnd();
      posthogCapture('Sensor menu - Failed to place the order');
      logger.error(`[useCreateAdHocCgmOrder] - ${error.message}`, { error });
      showNotice({ type: 'error', text1: 'Failed to place the order' });
    },
    // Also after a failure: the order may still have come through.
    async onSettled(_answer, _error, _order, isStillSignedIn) {
      await refetchOnPurchase();
      if (isStillSignedIn?.()) noteOrderUnderWay(null);
    },
  });
  useEffect(() => {
    const underWay = readOrderUnderWay();
    if (underWay && !queryClient.isMutating({ mutationKey: ORDER_KEY })) mutate(underWay);
  }, [mutate]);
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
