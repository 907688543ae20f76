/*
 * Runs one session of quick logging from start to end. Mounting starts a new log in the store, the
 * selected mode decides which component is shown, and unmounting schedules a reset. The modes, the
 * time picker and the video share that store and pass nothing to one another directly.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';

import { LogTimePickerModal } from '@/components/entries/LogTimePickerModal';
import { getLastUsedQuickLogMode, isValidQuickLogMode } from '@/data/quick-logging/quickLogModes';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { RouteOf } from '@/navigation/core/routes';

import { QuickDescribeLoggingWithMacros } from './QuickDescribeLoggingWithMacros';
import { QuickLogOnboardingVideoModal } from './QuickLogOnboardingVideoModal';
import { QuickPhotoLoggingWithMacros } from './QuickPhotoLoggingWithMacros';

/**
 * Milliseconds by which the reset of the store is put off once the screen unmounts.
 */
const CLOSING_MS = 500;
/**
 * Reads the store without subscribing, for effects and actions that must not cause a redraw.
 */
const { getState } = useQuickLoggingWithMacrosState;

function LogTimePicker() {
  const isShowing = useQuickLoggingWithMacrosState((state) => state.isShowingLogTimePicker);
  const logTimestamp = useQuickLoggingWithMacrosState((state) => state.logTimestamp);
  const { hideLogTimePicker, updateLogTimestamp } = getState();
  return (
    <LogTimePickerModal
      hide={hideLogTimePicker}
      isShowing={isShowing}
      logTimestamp={logTimestamp}
      onUpdateButtonPress={(timestamp) => updateLogTimestamp({ timestamp, changedViaTimePicker: true })}
    />
  );
}

/** Logs a meal by one photo or one description. What was eaten is found out later. */
export function QuickLoggingWithMacros() {
  const styles = createStyles(useTheme());
  // The route may have been opened without params, hence the empty object.
  const { mode, source } = useRoute<RouteOf<'LoggingWithMacros'>>().params ?? {};
  const isInitialized = useQuickLoggingWithMacrosState((state) => state.isInitialized);
  const isSavingLog = useQuickLoggingWithMacrosState((state) => state.isSavingLog);
  const selectedMode = useQuickLoggingWithMacrosState((state) => state.selectedMode);

  // Serves as the key of the mode: a new session mounts it afresh, so local state such as an open
  // camera does not carry over.
  const sessionStart = useQuickLoggingWithMacrosState((state) => state.sessionStartTimestamp);
  // Every value other than 'aiDescribe' shows the photo mode.
  const Mode = selectedMode === 'aiDescribe' ? QuickDescribeLoggingWithMacros : QuickPhotoLoggingWithMacros;

  // A mode param that is missing or not a quick one falls back to the last used quick mode. When
  // the param changes, a new log is started.
  useLayoutEffect(
    () => getState().startNewLog(isValidQuickLogMode(mode) ? mode : getLastUsedQuickLogMode(true)),
    [mode],
  );
  // A new log forgets its source, so this comes after it.
  useEffect(() => getState().setLoggingSource(source ?? 'not_yet_determined'), [source]);
  // Before a screen that takes the place of this one begins its meal, or that one would be forgotten.
  useLayoutEffect(() => () => getState().reset({ delay: CLOSING_MS }), []);

  // The mode waits for isInitialized because the photo mode looks only once, on mounting, whether
  // the log has an image.
  return (
    <View style={styles.screen}>
      {isInitialized && <Mode key={sessionStart} />}
      {isSavingLog && <ContentBlockingOverlay message="Saving meal..." />}
      <LogTimePicker />
      <QuickLogOnboardingVideoModal />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
