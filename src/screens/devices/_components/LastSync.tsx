/*
 * Puts the time of the last sync next to a slot that holds one of three things: a spinner while
 * the source loads, a sync button if it is connected, or nothing. The press goes to the caller's
 * onSync, so the refresh itself is the caller's work.
 */
import { StyleSheet, View } from 'react-native';

import type { GlucoseSource } from '@/data/sensors/GlucoseSource';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';

import { SensorRow } from './SensorRow';

interface LastSyncProps {
  source: GlucoseSource;
  onSync: () => void;
}

/** When readings last came, and the way to ask for new ones. */
export const LastSync = ({ source, onSync }: LastSyncProps) => (
  <View style={styles.row}>
    <SensorRow label="Device last synced" value={source.lastSyncedString} />
    {source.showLoading ? (
      <LoadingIndicator style={styles.spinner} />
    ) : (
      source.data?.isConnected && (
        <InlineTextButton
          buttonId="sensorMenu.syncNow"
          label="Sync now"
          onPress={onSync}
          textStyle={styles.button}
        />
      )
    )}
  </View>
);

/**
 * The minimum height keeps the row at 44 or more even when the slot is empty.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 44 },
  spinner: { flex: 0 },
  button: { fontWeight: '600' },
});
