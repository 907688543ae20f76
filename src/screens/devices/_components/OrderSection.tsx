/*
 * Shows the given order in a card with its date, item, status and, where there is one, a tracking
 * link. It picks the first sensor item and derives the rest from that, so an order without such an
 * item reads the same as no order at all. Pressing the link opens the browser and records the
 * press.
 */
import { openBrowserAsync } from 'expo-web-browser';
import { StyleSheet, View } from 'react-native';

import type { CgmOrder } from '@/data/sensor-orders/sensorOrders';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { DeviceCard } from './DeviceCard';
import { LabelledValue } from './LabelledValue';

function track(url: string): void {
  // The opening is not awaited, so the press is captured even when the browser fails and the error
  // is reported.
  openBrowserAsync(url).catch((error) => sendErrorReport(error, 'OrderSection'));
  posthogCapture('Sensor menu - Tracking link pressed');
}

interface OrderSectionProps {
  latestCGMOrder?: CgmOrder | null;
  /**
   * Matters only while no item is found; an order already at hand stays on the screen during a
   * reload.
   */
  isLoading: boolean;
}

/** Where the member's last sensors are. */
export function OrderSection({ latestCGMOrder, isLoading }: OrderSectionProps) {
  // The prefix decides: of the skus 'patch-1' and 'cgm-2' the second is taken. If several match,
  // only the first is shown.
  const item = latestCGMOrder?.items.find(({ sku }) => sku.startsWith('cgm-'));
  // A gap anywhere in this chain gives undefined and hides the link.
  const trackingUrl = item?.fulfillment?.trackingUrl;
  return (
    <DeviceCard style={styles.card} title="Order History">
      <View style={styles.header}>
        <Headline>{item ? 'Latest order' : 'Last order'}</Headline>
        {item ? (
          <Headline color="tertiary">{formatDate(item.createdAt, 'MMM dd, yyyy')}</Headline>
        ) : isLoading ? (
          <LoadingIndicator style={styles.spinner} />
        ) : (
          <Footnote color="tertiary">No orders yet</Footnote>
        )}
      </View>
      {item && (
        <>
          <LabelledValue label="Item:" value={item.skuTitle ?? item.sku} />
          <LabelledValue label="Status:" value={item.status} />
        </>
      )}
      {trackingUrl && (
        <InlineTextButton
          buttonId="sensorModule.trackingLink"
          label="Tracking link"
          onPress={() => track(trackingUrl)}
        />
      )}
    </DeviceCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  spinner: { flex: 0 },
});
