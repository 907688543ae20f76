/*
 * Offers to switch the current Stelo sensor to a direct Dexcom connection. The card shows only
 * while the offer applies, its schedule says it is due and a sensor is configured. Accepting takes
 * two steps: the connection is switched first, and on success an alert offers to link the Dexcom
 * account now or later. Closing the card or putting off the link leads to a delayed alert that
 * tells where to do it afterwards.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { useSwitchSensor } from '@/components/sensors/useSwitchSensor';
import {
  useOfferSchedule,
  useShouldShowSteloUpgrade,
  useSteloRefreshMinutes,
} from '@/data/sensors/steloUpgrade';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { useDexcomOAuthGlucoseSource } from '@/data/sensors/useDexcomOAuthGlucoseSource';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

const ALERT_DELAY_MS = 500;
const EVENT = 'Stelo Direct Connection Callout -';
const GOT_IT = [{ text: 'Got it' }];

/**
 * The delay gives the card or the alert just pressed time to go before the next alert comes up.
 * The timer does not depend on the component, so the alert appears even if the card has unmounted
 * by then.
 */
const explainLater = (title: string, message: string) =>
  setTimeout(() => alert(title, message, GOT_IT), ALERT_DELAY_MS);

/** Offers members of Stelo to have their readings directly. */
export function SteloDirectConnectionUpgradeCallout({ isOnSensorModuleScreen = false }) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const current = useCurrentSensorConfiguration();
  const isOffered = useShouldShowSteloUpgrade();
  const minutes = useSteloRefreshMinutes();
  const { connect } = useDexcomOAuthGlucoseSource();
  const { isDue, dismiss } = useOfferSchedule('steloDirectConnectionCallout');
  // Both are turned off because upgrade shows its own success alert and starts the connecting from
  // there; left on, the member would be told and asked twice.
  const { switchToSensor, loadingSwitchSensor } = useSwitchSensor({
    showSuccessToast: false,
    showDexcomConnectScreenAutomatically: false,
  });
  // The hooks are all called above this return, so their order holds when the offer comes or goes.
  if (!isOffered || !isDue || !current) return null;

  const close = () => {
    // The dismissal happens inside the event's arguments, where its result is sent as the count.
    // Removing the event would therefore also stop the dismissal from being recorded.
    posthogCapture(`${EVENT} Dismissed`, { dismissalCount: dismiss() });
    explainLater(
      'Upgrade Later',
      'You can manually upgrade to direct connection anytime by tapping the "Manage" button beside your Stelo device in the Device Manager.',
    );
  };
  const connectLater = () => {
    posthogCapture(`${EVENT} Connect Later`);
    explainLater(
      'Connect Later',
      'You can connect your Dexcom account anytime by tapping the "Manage" button beside your sensor under "Connected Devices" and then tapping the "Connect Dexcom Account" button (as shown on this screen).',
    );
  };
  // Passes on the current configuration with only its connection replaced, so the model and the
  // other fields carry over to the switch.
  async function upgrade(): Promise<void> {
    // The component's early return does not narrow the type inside a hoisted function declaration,
    // so the check is needed again here.
    if (!current) return;
    posthogCapture(`${EVENT} Upgrade Pressed`);
    // Navigating before the switch means that the member waits for the result on the SensorSync
    // screen. The text in connectLater speaks of a button 'on this screen' and relies on that.
    if (isOnSensorModuleScreen) navigation.navigate('SensorSync');
    // A refused upgrade is told by the switch itself.
    if (!(await switchToSensor({ ...current, connection: 'dexcom_oauth' }))) return;
    alert(
      'Upgrade Successful! 🎉',
      'Your Stelo sensor has been upgraded to direct connection.\n\nConnect your Dexcom account now to start receiving near real-time data.',
      [
        { text: 'Later', style: 'cancel', onPress: connectLater },
        {
          text: 'Connect Now',
          onPress() {
            posthogCapture(`${EVENT} Connect Now`);
            connect();
          },
        },
      ],
    );
  }
  // With minutes at 5 the first entry reads 'Refreshed every 5 minutes'. The texts are also the
  // React keys of the list below, so no two may be equal.
  const benefits = [
    `Refreshed every ${minutes} minutes`,
    'No more 3-hour delays',
    'Automatic background sync',
  ];
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.badge}>
          <TideraIcon color="primaryBackground" name="arrow-upward" />
        </View>
        <View style={styles.titles}>
          <Headline>Upgrade Available</Headline>
          <Footnote color="secondary">Stelo x Tidera Connection</Footnote>
        </View>
        <CloseButton
          buttonId="steloCalloutDismiss"
          hitSlop={10}
          iconProps={{ color: 'secondary', size: 'small' }}
          onPress={close}
        />
      </View>
      <Callout>Get near real-time glucose data by upgrading to the Tidera connection for Stelo.</Callout>
      <View style={styles.benefits}>
        {benefits.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <TideraIcon color="interactiveTint" name="check" size="small" />
            <Callout>{benefit}</Callout>
          </View>
        ))}
      </View>
      <TideraButton
        buttonId="steloDirectConnectionUpgrade"
        disabled={loadingSwitchSensor}
        onPress={() => void upgrade()}
        size="medium"
        title={loadingSwitchSensor ? 'Upgrading...' : 'Upgrade your connection now'}
      />
    </View>
  );
}

/**
 * The badge has fixed sizes while gaps and padding follow the theme; its radius must stay half its
 * side for it to remain round.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: {
    backgroundColor: colors.background.positive,
    borderRadius: borderRadii.xl,
    gap: spacing.m,
    padding: spacing.m,
  },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.text.interactive,
    borderRadius: 20,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
  titles: { flex: 1 },
  benefits: { gap: spacing.xs },
  benefit: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
}));
