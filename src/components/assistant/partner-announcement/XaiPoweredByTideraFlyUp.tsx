/*
 * Shows the announcement over the whole screen and moves its layers by one shared progress. On
 * mount the progress runs from 0 to LOCKUP_EXIT_START and rests there, with marks, texts and
 * button in place. "Get started" takes it on to 1, where the marks give way to Grok's, and then
 * reports the end. Closing, by button or back press, only calls onDismiss. The component doesn't
 * remove itself, so the parent has to unmount it in both cases.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  ReduceMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { Callout } from '@/design-system/typography/Callout';
import { Title1 } from '@/design-system/typography/Title1';
import { FADE_ABOVE_TAB_BAR, useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';
import { onBackPress } from '@/platform/backPress';

import { GrokField } from './GrokField';
import { LAYERS, LOCKUP_EXIT_START, useLayerStyle } from './layers';
import { MorphingXaiMark } from './MorphingXaiMark';

/**
 * Linear, because the key points in LAYERS carry the timing: 0.58, where the second mark appears,
 * comes after 0.58 / 0.88 × 4200, about 2770 ms. With reduced motion the value would otherwise
 * jump straight to its end, and Never keeps the sequence running.
 */
const ARRIVAL = { duration: 4200, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
/**
 * Covers the rest from 0.88 to 1, eased at both ends.
 */
const DEPARTURE = { duration: 1100, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.Never };

interface XaiPoweredByTideraFlyUpProps {
  onDismiss?: () => void;
  /**
   * Called at the press, before the closing motion begins.
   */
  onGetStarted?: () => void;
  /** The closing motion has ended. */
  onDismissalComplete?: () => void;
}

/** Tells members of a cohort once that the assistant now runs on Grok. One progress moves all of it. */
export function XaiPoweredByTideraFlyUp({
  onDismiss,
  onGetStarted,
  onDismissalComplete,
}: XaiPoweredByTideraFlyUpProps) {
  const { top, bottom } = useSafeAreaInsets();
  // When this is 0 the button stands 40 above the safe area instead, so an inset of 34 puts it at
  // 74.
  const tabBarHeight = useFloatingTabBarHeight();
  const progress = useSharedValue(0);
  useEffect(() => {
    // Stops at the very point from which the layers begin to leave. Going further would start the
    // exit without a press.
    progress.set(withTiming(LOCKUP_EXIT_START, ARRIVAL));
  }, [progress]);
  useEffect(
    () =>
      onBackPress(() => {
        onDismiss?.();
        return true;
      }),
    [onDismiss],
  );
  const start = () => {
    onGetStarted?.();
    progress.set(
      withTiming(1, DEPARTURE, (hasEnded) => {
        // hasEnded is false when another animation takes over. A second press starts a new run to
        // 1, so the first one reports nothing and only the run that arrives calls
        // onDismissalComplete. The callback runs on the animation thread and must be scheduled
        // back to React's.
        if (hasEnded && onDismissalComplete) scheduleOnRN(onDismissalComplete);
      }),
    );
  };
  const xai = useLayerStyle(progress, LAYERS.xai);
  const tidera = useLayerStyle(progress, LAYERS.tidera);
  const title = useLayerStyle(progress, LAYERS.title);
  const text = useLayerStyle(progress, LAYERS.text);
  const buttons = useLayerStyle(progress, LAYERS.buttons);
  // Both marks fill the screen and are centred on the same point. Their x keys alone move them
  // apart.
  const layer = [StyleSheet.absoluteFill, styles.centred];
  return (
    <Animated.View
      accessibilityViewIsModal
      entering={FadeIn}
      exiting={FadeOut}
      style={[StyleSheet.absoluteFill, styles.ground]}>
      <Animated.View pointerEvents="none" style={[layer, xai]}>
        <MorphingXaiMark progress={progress} size={140} />
      </Animated.View>
      <Animated.View pointerEvents="none" style={[layer, tidera]}>
        <LogoTitle forceDark />
      </Animated.View>
      <View pointerEvents="none" style={styles.texts}>
        <Animated.View style={title}>
          <Title1 accessibilityRole="header" maxFontSizeMultiplier={1.2} style={styles.text}>
            Quorvi, now with Grok
          </Title1>
        </Animated.View>
        <Animated.View style={text}>
          <Callout maxFontSizeMultiplier={1.3} style={styles.text}>
            The assistant that knows your glucose, your meals and your sleep answers with xAI’s model.
          </Callout>
        </Animated.View>
      </View>
      <Animated.View
        style={[
          styles.buttons,
          { bottom: tabBarHeight ? tabBarHeight + FADE_ABOVE_TAB_BAR : bottom + 40 },
          buttons,
        ]}>
        <TideraButton
          buttonId="xaiAnnouncement.start"
          onPress={start}
          size="large"
          title="Get started"
          type="white"
        />
      </Animated.View>
      <GrokField progress={progress} />
      <View style={[styles.close, { top: top + 12 }]}>
        <GlassCloseButton buttonId="xaiAnnouncement.close" diameter={40} iconSize={24} onPress={onDismiss} />
      </View>
    </Animated.View>
  );
}

/**
 * The texts are anchored 73 below the middle, which is where they end up. While the announcement
 * rests, the shift in the layers holds them 110 higher.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: '#0B0D0F' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  // They rise with the marks, and end up right below them.
  texts: { gap: 12, left: 32, marginTop: 73, position: 'absolute', right: 32, top: '50%' },
  text: { color: '#FFFFFF', textAlign: 'center' },
  buttons: { left: 24, position: 'absolute', right: 24 },
  close: { position: 'absolute', right: 16 },
});
