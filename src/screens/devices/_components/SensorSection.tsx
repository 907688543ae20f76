/*
 * Sums up the current sensor in a card: its picture if there is one, the time of the last sync and
 * a button to the SensorSync screen. Whether a sensor is configured sets the title, the text and
 * the look of the button, which leads to the same screen either way.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { hasSensorPicture, SensorPicture } from '@/components/sensors/SensorPicture';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { useSensorGlucoseManager } from '@/data/sensors/useSensorGlucoseManager';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { DeviceCard } from './DeviceCard';

const RECENT_MS = 12 * HOUR_MS;

/** The sensor that the member wears, and when readings last came from it. */
export function SensorSection() {
  const { navigate } = useNavigation();
  const sensor = useCurrentSensorConfiguration();
  const source = useSensorGlucoseManager();
  // The function is passed uncalled, so React calls it once on mounting and the time stays fixed
  // over later renders. Age is thus measured from the mounting, not from the present render.
  const [openedAt] = useState(Date.now);
  // A missing sync time counts as 0 and therefore as old. Mounted at 20:00, the limit is 08:00: a
  // sync at 09:00 is recent, one at exactly 08:00 gets the warning colour.
  const isRecent = (source?.lastSynced ?? 0) > openedAt - RECENT_MS;
  return (
    <DeviceCard style={styles.row} title={sensor ? 'Connected Devices' : 'Connect a device'}>
      {sensor && hasSensorPicture(sensor.model) && <SensorPicture model={sensor.model} />}
      <View style={styles.texts}>
        <Footnote color="secondary">Synced</Footnote>
        {sensor ? (
          <Headline color={isRecent ? 'primary' : 'warning'}>
            {source?.lastSyncedString ?? 'Unknown'}
          </Headline>
        ) : (
          <Headline>No sensor</Headline>
        )}
      </View>
      <TideraButton
        buttonId="sensorModule.connectSensor"
        onPress={() => navigate('SensorSync')}
        size="small"
        title={sensor ? 'Manage' : 'Connect'}
        type={sensor ? 'tinted' : 'filled'}
      />
    </DeviceCard>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  texts: { flex: 1, gap: 2 },
});
