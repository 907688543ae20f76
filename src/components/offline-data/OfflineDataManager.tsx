/*
 * Shows figures about the data stored on the phone and offers to sync or clear it. The exported
 * component mounts the screen only while a shared flag is set, and closing the screen resets that
 * flag. `useGetOfflineData` supplies the figures, which a sync reads anew before it reports its
 * outcome. One `running` state covers both actions, so that a press on either button disables both
 * until the work has ended.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { syncDatabaseWithTimeout } from '@/data/dbConfig/syncDatabase';
import { clearOfflineData } from '@/data/offline-data/clearOfflineData';
import { useGetOfflineData } from '@/data/offline-data/useGetOfflineData';
import { useOfflineDataManager } from '@/data/offline-data/useOfflineDataManager';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title2 } from '@/design-system/typography/Title2';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { formatNumber } from '@/lib/formatNumber';
import { logger } from '@/lib/instrumentation/logger';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';
import { useBackPress } from '@/navigation/core/useBackPress';

const ABOUT = [
  'Tidera stores data on your device to make the app faster. You can clear this data if you are having issues with the app.',
  "Data will be re-downloaded when you open the app again or you can tap the 'Sync data now' button to do it manually.",
  'Note: This can never result in data loss. Any data you see missing is still safely stored on our servers.',
].join('\n\n');

const writeTime = (time: number | Date) => formatDate(time, 'MMM dd, yyyy-HH:mm:ss aaa');
/**
 * Read once when the module loads, so a change of zone while the app runs does not reach the
 * label.
 */
const timeZone = Intl.DateTimeFormat().resolvedOptions().timeZone;

/**
 * The part that logs and zones have in common here; a row without a `type` is described without
 * the bracket.
 */
interface Row {
  pubId: string;
  updatedAt: number;
  type?: string;
}
/**
 * A row with the id 'a1' and the type 'MEAL' gives 'id#a1 - (meal) - ' and then its time. Without
 * a row, or before the figures are there, it is a dash.
 */
const describe = (row?: Row | null) =>
  row
    ? `id#${row.pubId} - ${row.type ? `(${row.type.toLowerCase()}) - ` : ''}${writeTime(row.updatedAt)}`
    : '-';
/**
 * Only a missing number becomes a dash; 0 is a real count and is written as one.
 */
const count = (number?: number) => (number === undefined ? '-' : formatNumber(number));

/** Shows what the app keeps on this phone, and repairs it. */
function OfflineDataManagerScreen({ onClose }: { onClose: () => void }) {
  const theme = useTheme();
  const { buttons } = theme.colors;
  const themed = createStyles(theme);
  const { databaseStats: stats, fetchOfflineData } = useGetOfflineData();
  // Undefined means idle. The value also tells which of the two buttons shows the spinner.
  const [running, setRunning] = useState<'sync' | 'clear'>();
  useBackPress(() => {
    onClose();
    return true;
  });

  // Closing the screen does not cancel this: the work goes on and its toast can still appear over
  // the app.
  async function sync(): Promise<void> {
    setRunning('sync');
    try {
      // With `forwardsOnly` off, the sync is not limited to the forward direction.
      const result = await syncDatabaseWithTimeout({ forwardsOnly: false });
      // Comes before the result is looked at, so the figures are also read again when the sync
      // gave no result.
      await fetchOfflineData();
      if (!result) {
        Toast.show({ type: 'error', text1: 'Could not sync', text2: 'Please try again in a moment.' });
        return;
      }
      // A sync can succeed in part. The keys of `rejected` name what failed, so two of them, 'a'
      // and 'b', are listed as 'a,b'.
      const failed = Object.keys(result.rejected);
      // Only the message about failed parts stays until it is dismissed, as it names what is
      // missing; a full success may fade by itself.
      Toast.show(
        failed.length
          ? {
              type: 'error',
              text1: 'Sync complete',
              text2: `Error: ${failed.join(',')} couldn't be synchronized`,
              autoHide: false,
            }
          : { text1: 'Sync complete' },
      );
    } catch (error) {
      logger.error('[offlineDataManager] Could not sync database', { error });
    } finally {
      // Runs after the early return and after an error too; otherwise both buttons would stay
      // disabled.
      setRunning(undefined);
    }
  }
  async function clear(): Promise<void> {
    setRunning('clear');
    try {
      // A number above 0 means that the clearing was refused as a whole, because those entries
      // exist only on this phone. That is an ordinary result and not an error, hence the separate
      // message.
      const { unsent } = await clearOfflineData();
      if (unsent > 0)
        Toast.show({
          type: 'error',
          text1: 'Nothing was cleared',
          text2: 'Some of your entries are only on this phone. Try again when you are online.',
        });
    } catch (error) {
      logger.error('[offlineDataManager] Could not reset database', { error });
      Toast.show({ type: 'error', text1: 'The data could not be cleared.' });
    } finally {
      setRunning(undefined);
    }
  }

  // The labels also serve as keys of the rendered rows, so they have to differ from each other.
  // Until the figures have been read, each value is a dash.
  const facts = [
    ['Time: ', stats ? `${writeTime(stats.readAt)} - ${timeZone}` : '-'],
    ['Total Logs: ', count(stats?.logsCount)],
    ['Oldest Log: ', describe(stats?.oldestLog)],
    ['Most recent Log: ', describe(stats?.mostRecentLog)],
    ['Total Zones: ', count(stats?.zonesCount)],
    ['Oldest Zone: ', describe(stats?.oldestZone)],
    ['Most Recent Zone: ', describe(stats?.mostRecentZone)],
  ] as const;
  return (
    <TideraContentView
      accessibilityViewIsModal
      edges={['top']}
      style={[StyleSheet.absoluteFill, themed.screen]}>
      <View style={styles.header}>
        <CloseButton buttonId="offlineDataManager.closeButton" onPress={onClose} useCircleVariation />
        <Title2 accessibilityRole="header" allowFontScaling={false} style={styles.title}>
          Offline Data Manager
        </Title2>
        <View style={styles.counterweight} />
      </View>
      <ScrollingScreenContainer
        defaultPadding
        makeContentContainerAtLeastSameHeightAsScrollView
        touchesEdges="bottom">
        <View style={styles.content}>
          <TideraText fontSize={14} style={styles.about}>
            {ABOUT}
          </TideraText>
          <View>
            {facts.map(([label, value]) => (
              <View key={label} style={styles.fact}>
                <TideraText fontSize={14} fontWeight="600" style={styles.label}>
                  {label}
                </TideraText>
                <TideraText fontSize={14} style={styles.value}>
                  {value}
                </TideraText>
              </View>
            ))}
          </View>
          <TideraButton
            buttonId="offlineDataManager.syncData"
            disabled={running !== undefined}
            onPress={() => void sync()}
            size="medium"
            title="Sync data now">
            {running === 'sync' && <LoadingIndicator color={buttons.filled.text} style={styles.spinner} />}
          </TideraButton>
          <TideraButton
            buttonId="offlineDataManager.clearOfflineData"
            disabled={running !== undefined}
            onPress={() => void clear()}
            size="medium"
            title="Clear offline data"
            type="tinted">
            {running === 'clear' && <LoadingIndicator style={styles.spinner} />}
          </TideraButton>
          <TideraButton
            buttonId="offlineDataManager.closeButton"
            onPress={onClose}
            size="medium"
            title="Close"
            type="negative"
          />
        </View>
      </ScrollingScreenContainer>
    </TideraContentView>
  );
}

/** Lies over the whole app while it is asked for. */
export function OfflineDataManager() {
  const { offlineDataManagerVisible, setOfflineDataManagerVisible } = useOfflineDataManager();
  // Returning null unmounts the screen, so each opening starts with an idle state and its own use
  // of the figures.
  if (!offlineDataManagerVisible) return null;
  return <OfflineDataManagerScreen onClose={() => setOfflineDataManagerVisible(false)} />;
}

/**
 * Only the background depends on the theme; the styles below are the same in each theme and are
 * created once.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary },
}));

/**
 * The counterweight is an empty view on the far side of the close button, which keeps the title
 * near the middle. Labels and values share the width 1 to 2, so the values line up from row to
 * row.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  title: { flex: 1, textAlign: 'center' },
  counterweight: { width: 24 },
  content: { gap: 16 },
  about: { textAlign: 'center' },
  fact: { flexDirection: 'row', gap: 8, paddingVertical: 4 },
  label: { flex: 1 },
  value: { flex: 2 },
  // Beside the label, which stays where it is.
  spinner: { flex: 0, position: 'absolute', right: 16 },
});
