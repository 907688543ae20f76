/*
 * Shows a reminder sheet shortly before an active sensor subscription renews. Whether it shows is
 * worked out at each render from the member, the subscription, the current time and the renewal
 * date last dismissed, which is persisted. Closing stores that date, and this is what hides the
 * sheet. A feature flag decides whether any of this is mounted.
 */
import { addDays } from 'date-fns/addDays';
import { View } from 'react-native';

import { useUpdatedNow } from '@/data/selected-day/useUpdatedNow';
import { useGetCGMSubscription } from '@/data/sensor-orders/sensorOrders';
import { getDisplayableGenericSensorWording } from '@/data/sensors/sensorTexts';
import { useLastSensorConfigOrdered } from '@/data/sensors/useCurrentSensorConfiguration';
import { useMe } from '@/data/user/useMe';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { capitalizeWords } from '@/lib/stringUtils';

/**
 * How long before the renewal the reminder may appear. With 5, at 10:00 on the 1st it covers
 * renewals from that moment up to 10:00 on the 6th: one on the 4th is due, one on the 8th is not
 * yet.
 */
const DAYS_AHEAD = 5;

/** Says in good time that the subscription for sensors renews, once for each date. */
function Reminder() {
  const styles = createStyles(useTheme());
  const { me } = useMe();
  const { data: subscription } = useGetCGMSubscription();
  const [remindedOf, setRemindedOf] = usePersistedNumber('cgmSubLastRenewalDate', 0);
  const { now } = useUpdatedNow();
  // Zero stands for no known date. It never makes the reminder due: it equals the default of
  // remindedOf, and it lies before now in any case.
  const date = subscription?.nextRenewalDate ?? 0;
  const isDue =
    me !== null &&
    subscription?.status === 'active' &&
    date !== remindedOf &&
    date >= now &&
    date <= addDays(now, DAYS_AHEAD).getTime();
  const wording = getDisplayableGenericSensorWording(useLastSensorConfigOrdered());
  // There is no separate open state. Once remindedOf equals the date, isDue turns false; a later
  // renewal has another date and so brings the sheet back.
  const close = () => {
    setRemindedOf(date);
    posthogCapture('CGM Subscription Renewal Reminder Modal - Close button pressed');
  };
  return (
    <BottomSheetModal defaultPadding isVisible={isDue}>
      <View style={styles.content}>
        <Title3 accessibilityRole="header" style={styles.title}>
          {`Reminder\n${capitalizeWords(wording)} Subscription Renewal`}
        </Title3>
        <Body>
          {`We will automatically renew your ${wording} subscription on `}
          <TideraText fontWeight="600">{formatDate(date, 'MM/dd/yyyy')}</TideraText>.
        </Body>
        <TideraButton
          buttonId="cgmSubscriptionRenewalReminderModal.closeButton"
          onPress={close}
          title="Close"
          type="tinted"
        />
      </View>
    </BottomSheetModal>
  );
}

/**
 * The flag is read outside Reminder, so that its hooks and the subscription query do not run while
 * the flag is off.
 */
export const CgmSubscriptionRenewalModal = () =>
  useFeatureFlag('mobile_cgm_renewal_modal_enabled_20250917') ? <Reminder /> : null;

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.l, minHeight: 200, paddingTop: spacing.s },
  title: { textAlign: 'center' },
}));
