/*
 * Asks the member to confirm the purchase of a sensor kit in a bottom sheet. The content loads the
 * default card and the address through two queries and tests for failure, loading and missing
 * details in that order, so the purchase button appears only when both are at hand. Ordering is
 * handed to a hook that receives the close handler and the parent's refetch. The close button
 * stands outside this content and is therefore there in each of these states.
 */
import { StyleSheet, View } from 'react-native';

import { HELP_CENTER_URL } from '@/constants/environment';
import { useGetDefaultPaymentMethod, useGetUserAddressFromStripe } from '@/data/sensor-orders/sensorOrders';
import { useOrderKit } from '@/data/sensor-orders/useOrderKit';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title1 } from '@/design-system/typography/Title1';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { capitalizeWords } from '@/lib/stringUtils';
import { openUrl } from '@/platform/openUrl';

/**
 * Goes only into the text on the screen and is not passed to the order hook, so changing it here
 * changes what the member reads, not what the hook is told.
 */
const PRICE_IN_DOLLARS = 99;
const ACCOUNT_ARTICLE = `${HELP_CENTER_URL}/article/manage-your-account`;

interface OrderKitModalProps {
  isVisible: boolean;
  onClose: () => void;
  refetchOnPurchase: () => Promise<unknown>;
}

const Underlined = ({ children }: { children: string }) => (
  <TideraText style={styles.underlined}>{children}</TideraText>
);

/** The member confirms what is paid for, from which card, and where it goes. */
function ContentRenderer({ onClose, refetchOnPurchase }: Omit<OrderKitModalProps, 'isVisible'>) {
  const { data: card, ...cardQuery } = useGetDefaultPaymentMethod();
  const { data: address, ...addressQuery } = useGetUserAddressFromStripe();
  // While isPending is true a spinner takes the place of the purchase button, which leaves nothing
  // to press a second time.
  const { order, isPending } = useOrderKit({ onEnd: onClose, refetchOnPurchase });
  // Errors are tested before loading, so one failed query shows the failure at once even if the
  // other is still under way. The retry runs both again, whichever of them failed.
  if (cardQuery.isError || addressQuery.isError)
    return (
      <LoadFailure
        failure="Your card and address could not be loaded"
        isSmall
        refetch={() => Promise.all([cardQuery.refetch(), addressQuery.refetch()])}
      />
    );
  if (cardQuery.isLoading || addressQuery.isLoading)
    return <LoadingIndicator size="large" style={styles.spinner} />;
  // Reached when neither query failed or is loading and yet one of them gave nothing, so the
  // member is sent to add the details instead of being offered the purchase.
  if (!card || !address)
    return (
      <>
        <Body>
          You must have a default payment method and address on file to order a single Stelo glucose biosensor
          kit. To add this information, please press the button below and update your shipping and billing
          information at the bottom of the page.
        </Body>
        <TideraButton
          buttonId="sensorModule.updateInformationButton"
          onPress={() => {
            // Closing comes first, so the sheet is no longer asked to stay open over the screen
            // when the member returns from the page.
            onClose();
            void openUrl(ACCOUNT_ARTICLE);
            posthogCapture('Sensor menu - Update information button pressed');
          }}
          title="Update information"
        />
      </>
    );
  // The second line may be absent, and the filter below drops it before joining: '1 Main St' alone
  // gives '1 Main St, Springfield, IL 62701'. Unfiltered, the join would leave a space before the
  // comma.
  const { line1, line2, city, state, zip } = address;
  return (
    <>
      <Body>
        {`You'll be charged $${PRICE_IN_DOLLARS} + tax for `}
        <Underlined>two Stelo glucose biosensors</Underlined>.
      </Body>
      <Body>
        {"We'll charge your default payment method: "}
        <Underlined>{`${capitalizeWords(card.brand)} ending in ${card.last4}`}</Underlined>.
      </Body>
      <Body>
        {"We'll ship the kit to your default shipping address: "}
        <Underlined>{`${[line1, line2].filter(Boolean).join(' ')}, ${city}, ${state} ${zip}`}</Underlined>.
      </Body>
      <Body color="secondary" style={styles.note}>
        To change your payment method or address, close this modal and update your billing and shipping
        information in the Member Portal.
      </Body>
      {isPending ? (
        <LoadingIndicator size="large" style={styles.spinner} />
      ) : (
        <TideraButton buttonId="sensorModule.purchaseButton" onPress={order} title="Purchase" />
      )}
    </>
  );
}

/** Orders a single kit of two biosensors. */
export const OrderKitModal = ({ isVisible, onClose, refetchOnPurchase }: OrderKitModalProps) => (
  <BottomSheetModal defaultPadding isVisible={isVisible} onBackdropPress={onClose} onSwipeComplete={onClose}>
    <View style={styles.content}>
      <Title1 accessibilityRole="header">Order a single Stelo biosensor kit</Title1>
      <ContentRenderer onClose={onClose} refetchOnPurchase={refetchOnPurchase} />
      <TideraButton buttonId="sensorModule.closeButton" onPress={onClose} title="Close" type="tinted" />
    </View>
  </BottomSheetModal>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 8 },
  note: { fontStyle: 'italic' },
  spinner: { flex: 0, height: 50 },
  underlined: { textDecorationLine: 'underline' },
});
