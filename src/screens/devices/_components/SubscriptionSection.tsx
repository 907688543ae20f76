/*
 * Draws the card for ordering sensors: what is known of the member's subscription, and a button
 * for a one-time kit where one may be ordered. The subscription and the latest order come in as
 * props under one loading flag, while the requirements are queried here. All of them feed
 * canOrder, which decides on both the button and the sheet that it opens. The parent's refetch
 * function is handed to the sheet, so that a newer order can arrive through the props and canOrder
 * is worked out again.
 */
import { View } from 'react-native';

import { canOrderKit } from '@/data/sensor-orders/canOrderKit';
import {
  type CgmOrder,
  type CgmSubscription,
  useGetCgmRequirementsMet,
} from '@/data/sensor-orders/sensorOrders';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Headline } from '@/design-system/typography/Headline';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { useOpening } from '@/lib/hooks/useOpening';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { DeviceCard } from './DeviceCard';
import { LabelledValue } from './LabelledValue';
import { OrderKitModal } from './OrderKitModal';

interface SubscriptionSectionProps {
  cgmSubscription?: CgmSubscription | null;
  latestCGMOrder?: CgmOrder | null;
  isLoading: boolean;
  refetchLatestCGMOrder: () => Promise<unknown>;
}

/**
 * A period without an entry gives undefined, and ActiveState then leaves out the frequency row
 * instead of showing the raw key.
 */
const CADENCES: Record<string, string | undefined> = {
  monthly: 'Monthly',
  bimonthly: 'Every other month',
  quarterly: 'Every third month',
};

function ActiveState({ cgmSubscription: { nextRenewalDate, period } }: { cgmSubscription: CgmSubscription }) {
  const cadence = period && CADENCES[period];
  const renewal = nextRenewalDate ? formatDate(nextRenewalDate, 'MMM dd, yyyy') : 'No renewal date';
  return (
    <View style={{ gap: 4 }}>
      <Headline>Subscription</Headline>
      <FootnoteStrong color="accent">Active</FootnoteStrong>
      {cadence && <LabelledValue label="Frequency:" value={cadence} />}
      <LabelledValue label="Next renewal:" value={renewal} />
    </View>
  );
}

/** How the member gets new sensors. */
export function SubscriptionSection({
  cgmSubscription,
  latestCGMOrder,
  isLoading,
  refetchLatestCGMOrder,
}: SubscriptionSectionProps) {
  // Undefined until the query has data. It goes to canOrderKit as it is, so that function has to
  // cope with requirements that are not known yet.
  const requirements = useGetCgmRequirementsMet().data;
  // Being open is not enough to show the sheet: isOpen is combined with canOrder below, so the
  // sheet is also hidden when canOrder turns false.
  const orderSheet = useOpening();
  // What is not loaded yet may be a subscription, or an order that is on its way.
  const canOrder =
    !isLoading && canOrderKit({ requirements, subscription: cgmSubscription, latestOrder: latestCGMOrder });
  const open = () => {
    orderSheet.open();
    posthogCapture('Sensor menu - Order Kit Modal opened');
  };
  const close = () => {
    orderSheet.close();
    posthogCapture('Sensor menu - Order Kit Modal closed');
  };
  // The status is tested before isLoading, so an active subscription that is already at hand stays
  // on screen while data is loading. Otherwise the indicator comes first, then "Not active" for a
  // subscription with another status, and "No subscription info" for null or undefined.
  return (
    <DeviceCard title="Order management">
      {cgmSubscription?.status === 'active' ? (
        <ActiveState cgmSubscription={cgmSubscription} />
      ) : (
        <View style={{ gap: 4 }}>
          <Headline>Subscription</Headline>
          {isLoading ? (
            <LoadingIndicator style={{ flex: 0 }} />
          ) : (
            <Footnote color="tertiary">{cgmSubscription ? 'Not active' : 'No subscription info'}</Footnote>
          )}
        </View>
      )}
      {canOrder && (
        <TideraButton
          buttonId="sensorModule.orderKitButton"
          containerStyle={{ alignSelf: 'center' }}
          onPress={open}
          size="small"
          title="Order a one-time kit"
          type="tinted"
        />
      )}
      <OrderKitModal
        isVisible={orderSheet.isOpen && canOrder}
        onClose={close}
        refetchOnPurchase={refetchLatestCGMOrder}
      />
    </DeviceCard>
  );
}
