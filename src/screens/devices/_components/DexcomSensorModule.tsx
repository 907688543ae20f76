/*
 * Shows the state of the member's Dexcom account and the way to link or leave it. The sensor
 * manager supplies the state, which is asked for again whenever the screen gains focus. Errors and
 * loading take over the whole card only while there is no data, so known data stays visible during
 * a later refresh. Otherwise isConnected decides between the button to disconnect and the
 * explanation with the button to connect.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRefreshGlucoseThenDailyData } from '@/components/sensors/useRefreshGlucoseThenDailyData';
import { withUserWearingSensorModel } from '@/components/sensors/withUserWearingSensorModel';
import { IN_APP_DEXCOM_CONNECT_RELATIVE_URL } from '@/constants/environment';
import { STELO_APP_URL } from '@/constants/outsidePages';
import { CONNECT_DEXCOM_SENSOR_BUTTON_TITLE } from '@/data/sensors/sensorTexts';
import { useSensorGlucoseManager } from '@/data/sensors/useSensorGlucoseManager';
import { useMe } from '@/data/user/useMe';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { UIAction } from '@/design-system/press/UIAction';
import { useInstrumentedUIAction } from '@/design-system/press/useInstrumentedUIAction';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { TideraText } from '@/design-system/typography/TideraText';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';
import { openUrl } from '@/platform/openUrl';

import { useIsFreshlyConnected } from '../_data/useIsFreshlyConnected';
import { ConnectedBanner } from './ConnectedBanner';
import { DeviceCard } from './DeviceCard';
import { LastSync } from './LastSync';

/**
 * One constant for the tracked action and the test id, so the two cannot drift apart.
 */
const STELO_LINK = 'sensorMenu.steloAppStoreLink';
const openSteloApp = () => void openUrl(STELO_APP_URL);

/** Stelo is paired in an app of its own, which members of the G7 do not expect. */
function SteloPairingNote() {
  // Until the member is loaded this is undefined, and the sentence takes its short ending.
  const hasOtherApp = useMe().me?.hasEverSelectedG7;
  const open = useInstrumentedUIAction(STELO_LINK, UIAction.Press, openSteloApp);
  // The spaces around the link are inside the strings, because JSX drops those next to a line
  // break.
  return (
    <Body>
      {"Make sure you've paired your biosensor in the "}
      <TideraText accessibilityRole="link" color="interactive" onPress={open} testID={STELO_LINK}>
        Stelo by Dexcom
      </TideraText>
      {hasOtherApp ? " app first — the Dexcom G7 app won't work with Stelo." : ' app first.'}
    </Body>
  );
}

/** The member's Dexcom account: whether readings come from it, and how to link or leave it. */
function DexcomCard() {
  const source = useSensorGlucoseManager();
  const openPage = useNavigateToWebScreen();
  const { refreshData } = useRefreshGlucoseThenDailyData();
  // Called before the check for a missing source, because hooks may not be skipped. The result is
  // the banner's text, and a falsy one means no banner.
  const freshConnection = useIsFreshlyConnected(source);
  // Taken out so that the callback depends on this function alone. If it depended on the source,
  // and that changed with each refresh, the effect would run again and keep asking.
  const refresh = source?.refresh;
  // Also runs on the return from the web page, where the account may just have been disconnected.
  // Without useCallback the effect would run after each render.
  useFocusEffect(
    useCallback(() => {
      // A failure shows in the source's own state.
      refresh?.().catch(() => {});
    }, [refresh]),
  );

  if (!source) return null;
  // Tested before loading, so without data the error stays up even while another attempt is under
  // way.
  if (source.hasError && !source.data)
    return (
      <DeviceCard>
        <Body>Error getting device status. Try again later</Body>
      </DeviceCard>
    );
  if (source.showLoading && !source.data)
    return (
      <DeviceCard style={styles.loading}>
        <LoadingIndicator size="large" />
      </DeviceCard>
    );
  // Without data, error or loading, isConnected is undefined and the card offers to connect. The
  // sync button goes through refreshData, whereas gaining focus calls only the source's own
  // refresh.
  return (
    <DeviceCard>
      <LastSync onSync={() => void refreshData('user_initiated')} source={source} />
      <SeparatorWithoutMargin />
      {freshConnection && <ConnectedBanner text={freshConnection} />}
      {source.data?.isConnected ? (
        <TideraButton
          buttonId="sensorMenu.disconnectDexcom"
          containerStyle={styles.disconnect}
          onPress={() =>
            openPage({
              url: IN_APP_DEXCOM_CONNECT_RELATIVE_URL,
              title: 'Disconnect Dexcom Device',
              shouldAuthenticate: true,
            })
          }
          size="small"
          title="Disconnect device"
          type="negative"
        />
      ) : (
        <>
          {source.isBiosensor && <SteloPairingNote />}
          <View style={styles.explanation}>
            <Footnote color="tertiary">New credentials needed</Footnote>
            <Callout>
              {`You must authenticate your Dexcom account before your ${source.isBiosensor ? 'biosensor' : 'sensor'}'s data can be imported.`}
            </Callout>
          </View>
          <TideraButton
            buttonId="sensorMenu.connectDexcomAccount"
            onPress={source.connect}
            size="medium"
            title={CONNECT_DEXCOM_SENSOR_BUTTON_TITLE}
          />
        </>
      )}
    </DeviceCard>
  );
}

/**
 * DexcomCard itself is not exported, so other modules can reach it only through this condition on
 * the connection.
 */
export const DexcomSensorModule = withUserWearingSensorModel({ connection: 'dexcom_oauth' })(DexcomCard);

/**
 * DeviceCard applies the loading height to its inner content, so the 120 include its padding.
 * Aligning the disconnect button to the start keeps it from stretching across the card.
 */
const styles = StyleSheet.create({
  loading: { height: 120 },
  disconnect: { alignSelf: 'flex-start' },
  explanation: { gap: 4 },
});
