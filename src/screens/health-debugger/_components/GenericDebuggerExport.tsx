/*
 * Adds a share button to the navigation header and renders the bottom sheet it opens, where a day
 * is typed and that day's raw records are exported. Export passes the typed day, the member's id
 * and the kind's rawDataFn to exportHealthRecords, which hands the records back through onRead
 * before it opens the share sheet. The records kept in state serve only the count in the title,
 * since the file is written from the read itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { useMe } from '@/data/user/useMe';
import { ShareButton } from '@/design-system/buttons/ShareButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useDefaultStackScreenOptions } from '@/design-system/headers/useDefaultStackScreenOptions';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Title2 } from '@/design-system/typography/Title2';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

import { exportHealthRecords } from '../_data/exportHealthRecords';
import type { HealthKind } from '../_data/HealthKind';

/** Puts a button into the header that shares a day's records, as the health store has them, with the support team. */
export function GenericDebuggerExport<Raw>({
  countFn,
  dataType,
  rawDataFn,
}: NonNullable<HealthKind<never, Raw>['raw']>) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const defaultOptions = useDefaultStackScreenOptions();
  const { me } = useMe();
  const [isShown, setIsShown] = useState(false);
  // The function itself is passed, so React calls it for the first render only and later renders
  // keep what was typed.
  const [day, setDay] = useState(getTodaysDateFormatted);
  // Undefined until an export has read something, then kept until the next read replaces it.
  const [records, setRecords] = useState<readonly Raw[]>();

  // A layout effect runs before the screen is painted, so the header does not first appear without
  // its button.
  useLayoutEffect(() => {
    navigation.setOptions({
      ...defaultOptions,
      // Comes after the spread, so it wins over a headerRight among the default options.
      headerRight: () => <ShareButton buttonId="genericDebuggerDownload" onPress={() => setIsShown(true)} />,
    });
  }, [defaultOptions, navigation]);

  const hide = () => setIsShown(false);
  // Catches its own failures, which is why the button can drop the promise with void. The sheet
  // stays open in either case.
  const exportData = async () => {
    try {
      const isShared = await exportHealthRecords({
        dataType,
        day,
        memberId: me?.id ?? '',
        onRead: setRecords,
        rawDataFn,
      });
      // A dismissed share sheet gives false, which is not an error: there is neither a toast nor a
      // log entry.
      if (isShared)
        Toast.show({
          text1: 'Data exported',
          text2: 'Share the file with the Tidera support team',
          autoHide: false,
        });
    } catch (error) {
      const message = error instanceof Error ? error.message : '';
      logger.warn(`[GenericDebuggerExport] Error exporting data ${message}`);
    }
  };
  // Empty before the first read and for kinds without countFn. With a count of 5200 and the
  // dataType steps, the title ends in " (5200 steps count)".
  const count = records && countFn ? ` (${countFn(records)} ${dataType} count)` : '';

  return (
    <BottomSheetModal defaultPadding isVisible={isShown} onBackdropPress={hide} onSwipeComplete={hide}>
      <View style={styles.sheet}>
        <Title2 allowFontScaling={false}>Export data for debugging{count}</Title2>
        <Caption1>Type the date you want to export data in YYYY-MM-DD format:</Caption1>
        <TideraTextInput
          autoFocus
          inputId="debuggerExportDateInput"
          keyboardType="numbers-and-punctuation"
          maxLength={10}
          onChangeText={setDay}
          value={day}
        />
        <TideraButton
          buttonId="debuggerExportButton"
          onPress={() => void exportData()}
          size="medium"
          title="Export"
          type="filled"
        />
      </View>
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  sheet: { gap: spacing.m, height: Layout.window.height * 0.8 },
}));
