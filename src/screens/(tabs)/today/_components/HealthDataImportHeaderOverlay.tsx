/*
 * Runs the health data import while its component is mounted and lays a notice over the Today
 * header when there is something to tell. The health store holds the permission, progress and
 * error flags; the import is started from here, and the notice is derived from those flags. Header
 * reads the same notice to fade out its own content, so the two swap places. Nothing is scheduled
 * until permissions are given, because the hooks live in a child that mounts then.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  SlideInDown,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';

import { healthImportSteps } from '@/data/health/healthImportSteps';
import { useHealth } from '@/data/health/useHealth';
import { useReproductiveHealthImportIsEnabled } from '@/data/health/useReproductiveHealthImportIsEnabled';
import { openHelpScoutBeacon } from '@/data/support-chat/helpScout';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { useTimeout } from '@/lib/hooks/useTimeout';

/** The app has better things to do first. */
const START_AFTER_MS = 1200;
const ERROR_MS = 4000;
/**
 * Header fades its bar over the same 150 ms, so a change here should be matched there to keep the
 * swap in step.
 */
const FADE_MS = 150;

const cubic = Easing.inOut(Easing.cubic);
const appear = FadeIn.duration(FADE_MS);
const leave = FadeOut.duration(FADE_MS);

/** What the overlay has to say. It then takes the place of the header. */
export const useImportNotice = () =>
  useHealth((state) => {
    if (!state.healthPermissionsGiven) return null;
    // An error outranks progress. Once its display flag is cleared the result is null even if an
    // import is running, and the header's own content returns.
    if (state.hasImportError) return state.isImportErrorDisplayed ? 'error' : null;
    return state.isImportRunning && state.isImportProgressDisplayed ? 'progress' : null;
  });

function ErrorNotice() {
  const styles = createStyles(useTheme());
  return (
    <Animated.View entering={appear} exiting={leave} style={styles.overlay}>
      <Animated.View
        accessibilityLiveRegion="polite"
        entering={SlideInDown.duration(FADE_MS)}
        style={styles.error}>
        <TideraText allowFontScaling={false} color="secondary" style={styles.text}>
          {'There was an error importing health data. Try again later or contact support '}
          <TideraText
            accessibilityRole="link"
            allowFontScaling={false}
            onPress={() => void openHelpScoutBeacon()}
            style={styles.link}>
            here
          </TideraText>
          .
        </TideraText>
      </Animated.View>
    </Animated.View>
  );
}

function ProgressNotice() {
  const styles = createStyles(useTheme());
  const progress = useHealth(({ importProgress }) => importProgress);
  const [width, setWidth] = useState(1000);
  // The fill is as wide as the bar and is slid in from the left, clipped by the bar's hidden
  // overflow. At width 300 and progress 25 it moves to 75 - 300 = -225, which leaves 75 visible;
  // at 0 it is fully outside and at 100 it rests at 0.
  const fill = useAnimatedStyle(() => ({
    transform: [
      { translateX: withTiming((width * progress) / 100 - width, { duration: 750, easing: cubic }) },
    ],
  }));
  // Splits the percentage evenly over the steps. With 5 steps, 50 gives floor(2.5) = 2, the third
  // step. At 100 the floor gives 5, one past the end, so the minimum brings it back to 4.
  const step = Math.min(
    healthImportSteps.length - 1,
    Math.floor((progress / 100) * healthImportSteps.length),
  );
  const name = healthImportSteps[step]?.name;
  // The step name is also the key of its text, so a new name mounts a new element and the enter
  // and exit fades run. Without the key the words would change in place.
  return (
    <Animated.View entering={appear} exiting={leave} style={styles.overlay}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.bar}>
        <Animated.View style={[styles.fill, fill]} />
      </View>
      <Animated.View entering={appear.delay(FADE_MS)} exiting={leave.delay(FADE_MS)} key={name}>
        <TideraText
          accessibilityLiveRegion="polite"
          allowFontScaling={false}
          color="secondary"
          fontWeight="600"
          style={styles.text}>
          {name}
        </TideraText>
      </Animated.View>
    </Animated.View>
  );
}

/** Imports new health data soon after Today has opened, and after each return to the app. */
function useDailyImport(): void {
  const reproductiveHealthImportEnabled = useReproductiveHealthImportIsEnabled();
  const start = useTimeout();
  const hideError = useTimeout();
  // Reads the store through getState when it runs, so the callback needs no subscription and its
  // identity does not depend on the import's progress.
  const run = useCallback(() => {
    const { runImport, setIsImportErrorDisplayed } = useHealth.getState();
    // Clears the display flag after ERROR_MS and leaves hasImportError alone. That is enough to
    // remove the notice, since useImportNotice needs both flags for an error.
    const onError = () =>
      hideError.set({ callback: () => setIsImportErrorDisplayed(false), delay: ERROR_MS });
    start.set({
      callback: () => void runImport({ reproductiveHealthImportEnabled, onError }),
      delay: START_AFTER_MS,
    });
  }, [hideError, reproductiveHealthImportEnabled, start]);
  // run changes with the reproductive health setting, so a change of that setting schedules an
  // import that uses the new value. The foreground hook gets the same function, so a return to the
  // app waits START_AFTER_MS too.
  useEffect(run, [run]);
  useDoOnAppForegrounded(run);
}

function HealthDataImport() {
  useDailyImport();
  const notice = useImportNotice();
  return notice === 'error' ? <ErrorNotice /> : notice === 'progress' ? <ProgressNotice /> : null;
}

/** Lies over the header of Today, and does nothing until the health store is connected. */
export function HealthDataImportHeaderOverlay() {
  const isConnected = useHealth(({ healthPermissionsGiven }) => healthPermissionsGiven);
  // Keeps the import hooks out of this component, as hooks cannot be called conditionally.
  // Mounting the child when permission arrives is what schedules the first import.
  return isConnected && <HealthDataImport />;
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    gap: spacing.xs,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
  },
  error: {
    alignSelf: 'stretch',
    backgroundColor: colors.background.warning,
    borderRadius: spacing.xs,
    paddingHorizontal: spacing.s,
    paddingVertical: 2,
  },
  text: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
  link: { color: colors.text.warning, textDecorationLine: 'underline' },
  bar: {
    alignSelf: 'stretch',
    backgroundColor: colors.overlay,
    borderRadius: 1,
    height: 2,
    overflow: 'hidden',
  },
  fill: { backgroundColor: colors.buttons.filled.background, flex: 1 },
}));
