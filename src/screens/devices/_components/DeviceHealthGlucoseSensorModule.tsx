/*
 * Shows whether glucose arrives from the phone's health store and offers the step that fits. The
 * status hook picks the case, the permission splits the empty one in two, and the sensor manager
 * does the syncing and connecting. With readings there is a sync button, without permission a
 * connect button, and with permission but no data the troubleshooting texts.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { withUserWearingSensorModel } from '@/components/sensors/withUserWearingSensorModel';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { HELP_CENTER_URL } from '@/constants/environment';
import { displayConnectToHealthScreen } from '@/data/health/healthPermissionsModal';
import { useHealth } from '@/data/health/useHealth';
import { useSensorGlucoseManager } from '@/data/sensors/useSensorGlucoseManager';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { Toast } from '@/design-system/toast/Toast';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';

import { useIsConnectedToDeviceHealthGlucose } from '../_data/useIsConnectedToDeviceHealthGlucose';
import { DeviceCard } from './DeviceCard';
import { SensorRow } from './SensorRow';
import { SyncedCheckmark } from './SyncedCheckmark';

/**
 * Appended to the help centre's address as it is, so it brings the slash between the two.
 */
const ARTICLE = '/article/727-how-to-sync-your-health-data-with-tidera';

/** For members who have connected the health store, though no glucose comes. */
function DeviceHealthSensorModuleTroubleshooting() {
  const openPage = useNavigateToWebScreen();
  // The empty list reports the display once for each mount, not for each render. The parent mounts
  // this only while it applies, so a later return to this state is reported again.
  useEffect(() => {
    if (DevicePlatform.isAndroid) posthogCapture('Device Health Sensor Module - Troubleshooting displayed');
  }, []);
  return (
    <>
      <Headline accessibilityRole="header">Troubleshoot connection</Headline>
      <Callout color="secondary">Read more about how to sync your health data with Tidera.</Callout>
      <TideraButton
        buttonId="deviceHealthSensorTroubleshooting.healthDataSyncSupportButton"
        onPress={() => openPage({ url: HELP_CENTER_URL + ARTICLE, title: 'Sync health data with Tidera' })}
        size="small"
        title="Read more"
      />
      <TideraButton
        buttonId="deviceHealthSensorTroubleshooting.connectToHealthConnectButton"
        onPress={() => displayConnectToHealthScreen('deviceHealthTroubleshooting')}
        size="small"
        title={`Connect to ${DevicePlatform.getDeviceHealthAppName()}`}
      />
    </>
  );
}

/**
 * Indexed by the result of useIsConnectedToDeviceHealthGlucose, so a new status needs a text here.
 * While checking, this text is all that the card shows, without a button.
 */
const STATUS = {
  checking: 'Checking for recent glucose...',
  connected: 'Connected',
  empty: 'Not connected / No data yet',
};

/** The phone's health store as a source of glucose: whether readings come from it, and what to do when none do. */
function HealthStoreCard() {
  const source = useSensorGlucoseManager();
  const isAllowed = useHealth(({ healthPermissionsGiven }) => healthPermissionsGiven);
  const status = useIsConnectedToDeviceHealthGlucose();
  // Counts successful syncs instead of holding a flag. Two in a row give 1 and then 2, so the
  // checkmark's prop changes each time, where a flag would stay true. A failed sync leaves the
  // number as it is.
  const [syncs, setSyncs] = useState(0);
  // Stands below the hooks, which have to run at each render, also while there is no source.
  if (!source) return null;
  const sync = () => {
    // Passing both handlers to then leaves no rejection open. The button is disabled while the
    // source loads, so a press cannot start a second request meanwhile.
    source.refresh().then(
      () => setSyncs((count) => count + 1),
      () => Toast.show({ type: 'error', text1: 'Error refreshing sensor data.' }),
    );
  };
  return (
    <DeviceCard>
      <SensorRow label="Sensor status" value={STATUS[status]} />
      <SeparatorWithoutMargin />
      {status === 'connected' && (
        <>
          <SensorRow label="Sensor last synced" value={source.lastSyncedString} />
          <SeparatorWithoutMargin />
          <TideraButton
            buttonId="deviceGlucoseSensorModule.syncNowButton"
            disabled={source.showLoading}
            onPress={sync}
            size="medium"
            title={source.showLoading ? 'Requesting glucose data' : 'Sync now'}
            type="tinted">
            <View style={styles.end}>
              {source.showLoading ? <LoadingIndicator /> : <SyncedCheckmark syncs={syncs} />}
            </View>
          </TideraButton>
        </>
      )}
      {status === 'empty' && isAllowed && <DeviceHealthSensorModuleTroubleshooting />}
      {status === 'empty' && !isAllowed && (
        <TideraButton
          buttonId="deviceGlucoseSensorModule.connectNowButton"
          onPress={source.connect}
          size="medium"
          title={`Connect to ${DevicePlatform.getDeviceHealthAppName()}`}
        />
      )}
    </DeviceCard>
  );
}

/**
 * Wrapped once, outside any render. A wrapper made during rendering would be a new component each
 * time and would lose the count of syncs.
 */
export const DeviceHealthGlucoseSensorModule = withUserWearingSensorModel({ connection: 'mobile' })(
  HealthStoreCard,
);

/**
 * Stretched from top to bottom and taken out of the layout, so the indicator sits centred at the
 * right and the title does not move when it changes.
 */
const styles = StyleSheet.create({
  end: { bottom: 0, justifyContent: 'center', position: 'absolute', right: 16, top: 0 },
});
