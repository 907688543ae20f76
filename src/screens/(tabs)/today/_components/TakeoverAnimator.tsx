/*
 * Animates the change between the day and a takeover. Two signals drive it: the context's isOpen
 * mounts and unmounts the takeover layers, and toggleTakeover on the ref moves the shared value
 * that fades and shrinks the day. Both have to change together, or the day would fade with nothing
 * in front of it. The day's children stay mounted throughout and are marked reachable only while
 * no takeover is open.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  Keyframe,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTakeoverIsOpen } from '@/components/takeover/TakeoverContext';
import type { TakeoverAnimatorHandle } from '@/components/takeover/TakeoverProvider';
import { useTheme } from '@/design-system/theme/useTheme';
import { Reachable } from '@/platform/Reachable';

const LAYER_MS = 250;
const CONTENT_MS = 200;
/**
 * Delay and duration add up to 50 + 200 = 250 ms, so the day comes to rest together with the
 * layers.
 */
const CONTENT_DELAY_MS = 50;
const SMALL = 0.8;

const easing = Easing.inOut(Easing.cubic);
const away = { opacity: 0, transform: [{ scale: SMALL }] };
const here = { opacity: 1, transform: [{ scale: 1 }] };
const buzz = () => void impactAsync(ImpactFeedbackStyle.Medium);
/**
 * Builds both directions from the same two poses. The callback runs on the UI thread as a worklet,
 * so the haptic has to be scheduled back to the React Native thread.
 */
const moveLayer = (from: typeof away, to: typeof away) =>
  new Keyframe({ 0: from, 100: { ...to, easing } }).duration(LAYER_MS).withCallback((hasEnded) => {
    'worklet';
    // An interrupted move passes false and gives no buzz.
    if (hasEnded) scheduleOnRN(buzz);
  });

interface TakeoverAnimatorProps {
  /** The day, which stays mounted behind the takeover. */
  children: ReactNode;
  takeover: ReactNode;
  ref: Ref<TakeoverAnimatorHandle>;
}

/** Lets the day step back while a takeover comes forward, and the other way round. */
export function TakeoverAnimator({ children, takeover, ref }: TakeoverAnimatorProps) {
  const isOpen = useTakeoverIsOpen();
  const { background } = useTheme().colors;
  const openness = useSharedValue(0);
  useImperativeHandle(ref, () => ({
    toggleTakeover: (open) =>
      openness.set(withDelay(CONTENT_DELAY_MS, withTiming(open ? 1 : 0, { duration: CONTENT_MS, easing }))),
  }));
  // Openness of 0 is the day in full and 1 is the day hidden at a scale of 0.8; halfway, at 0.5,
  // opacity is 0.5 and scale 0.9.
  const contentStyle = useAnimatedStyle(() => ({
    opacity: 1 - openness.value,
    transform: [{ scale: 1 - (1 - SMALL) * openness.value }],
  }));
  return (
    <View style={styles.fill}>
      <Animated.View style={[styles.fill, contentStyle]}>
        <Reachable style={styles.fill} when={!isOpen}>
          {children}
        </Reachable>
      </Animated.View>
      {isOpen && (
        <Animated.View
          entering={FadeIn.duration(LAYER_MS).easing(easing)}
          exiting={FadeOut.duration(LAYER_MS).easing(easing)}
          style={[StyleSheet.absoluteFill, { backgroundColor: background.primary }]}
        />
      )}
      {isOpen && (
        <Animated.View
          entering={moveLayer(away, here)}
          exiting={moveLayer(here, away)}
          style={StyleSheet.absoluteFill}>
          {takeover}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
