/*
 * Shows one card for a Libre sensor that is linked through an account, and refreshes its readings
 * when the screen gains focus. The glucose source drives the content: without a source there is no
 * card, an error or a load without data replaces the content, and otherwise the connection flag
 * decides between a disconnect and a connect button. Data already held wins over both the error
 * and the loading state, so a failed refresh leaves the card in place.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { LIBRE_CONNECTION } from '@/components/sensors/libreTexts';
import { useRefreshGlucoseThenDailyData } from '@/components/sensors/useRefreshGlucoseThenDailyData';
import { withUserWearingSensorModel } from '@/components/sensors/withUserWearingSensorModel';
import { CONNECT_LIBRE_SENSOR_BUTTON_TITLE } from '@/data/sensors/sensorTexts';
import { useSensorGlucoseManager } from '@/data/sensors/useSensorGlucoseManager';
import { useShowJunctionLibreViewOnboarding } from '@/data/sensors/useShowJunctionLibreViewOnboarding';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

import { DeviceCard } from './DeviceCard';
import { LastSync } from './LastSync';

/** The member's LibreView account: whether readings come from it, and how to link or leave it. */
function LibreCard() {
  const source = useSensorGlucoseManager();
  const { openDisconnect } = useShowJunctionLibreViewOnboarding();
  const { refreshData } = useRefreshGlucoseThenDailyData();
  // Undefined while the source is missing or inactive, so the focus effect below still runs but
  // calls nothing. A source that turns active while the screen has focus changes this value and
  // thereby sets off a refresh.
  const refresh = source?.data?.active ? source.refresh : undefined;
  // The effect runs again whenever its callback changes, so without useCallback each render of the
  // focused screen would ask for another refresh.
  useFocusEffect(
    useCallback(() => {
      // A rejection is dropped here, so the card learns of trouble only through the source's own
      // hasError.
      refresh?.().catch(() => {});
    }, [refresh]),
  );

  // This return comes after the hooks, which keeps their order the same when the source appears or
  // goes.
  if (!source) return null;
  const { data, hasError, showLoading } = source;
  if (hasError && !data)
    return (
      <DeviceCard>
        <Body>Error getting sensor status. Try again later</Body>
      </DeviceCard>
    );
  if (showLoading && !data)
    return (
      <DeviceCard style={styles.loading}>
        <LoadingIndicator size="large" />
      </DeviceCard>
    );
  // Either kind of reading counts. The result picks the wording in both branches below: a
  // disconnected member with earlier readings gets the 'again' texts, one without gets 'fresh'.
  const hasData = Boolean(data?.lastKnownData || data?.mostRecentValue);
  const connection = LIBRE_CONNECTION[hasData ? 'again' : 'fresh'];
  return (
    <DeviceCard>
      <LastSync onSync={() => void refreshData('user_initiated')} source={source} />
      <SeparatorWithoutMargin />
      {data?.isConnected ? (
        <>
          <Callout>
            {hasData
              ? 'You may request a manual data refresh. Any new data will be updated within 2 minutes. Remember to scan your sensor first.'
              : 'Tidera is waiting to receive data from your Libre sensor. It may take up to an hour after you connect your account.'}
          </Callout>
          <TideraButton
            buttonId="sensorMenu.disconnectLibreSensor"
            containerStyle={styles.disconnect}
            onPress={openDisconnect}
            size="small"
            title="Disconnect device"
            type="negative"
          />
        </>
      ) : (
        <>
          <View style={styles.explanation}>
            <Headline>{connection.title}</Headline>
            <Callout color="secondary">{connection.body}</Callout>
          </View>
          <TideraButton
            buttonId="sensorMenu.connectLibreSensor"
            onPress={source.connect}
            size="medium"
            title={CONNECT_LIBRE_SENSOR_BUTTON_TITLE}
          />
        </>
      )}
    </DeviceCard>
  );
}

/**
 * Wrapped once at module level. Doing this inside a render would create a new component type each
 * time and remount the card.
 */
export const JunctionLibreSensorModule = withUserWearingSensorModel({ manufacturer: 'abbott' })(LibreCard);

const styles = StyleSheet.create({
  loading: { height: 120 },
  disconnect: { alignSelf: 'flex-start' },
  explanation: { gap: 8 },
});
