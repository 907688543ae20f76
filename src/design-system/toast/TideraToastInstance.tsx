/*
 * Connects the toast store to the window. A host adds its symbol to the store's list when it
 * mounts, and while that symbol is the last one it reads the toast, fills in what the toast leaves
 * open from its own props, starts the timer that clears it and shifts it by what `useFreePlace`
 * finds.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeInDown, FadeInUp, FadeOut, ReduceMotion } from 'react-native-reanimated';

import { useReducedMotion } from '@/lib/hooks/useReducedMotion';
import { LowerEdgeProvider } from '@/navigation/core/lowerEdge';

import { TideraToastComponent } from './TideraToastComponent';
import { Toast } from './Toast';
import { type ToastOptions, useToastStore } from './toastStore';
import { useFreePlace } from './useFreePlace';
import { useKeyboardHeight } from './useKeyboardHeight';

interface ToastHostProps extends Pick<ToastOptions, 'autoHide' | 'position' | 'type' | 'visibilityTime'> {
  topOffset?: number;
  bottomOffset?: number;
  /** How far above an open keyboard a toast at the bottom lies. */
  keyboardOffset?: number;
  config?: Record<'default' | 'error', ComponentType<ToastOptions>>;
}

const RENDERERS = { default: TideraToastComponent, error: TideraToastComponent };
const FADE_MS = 200;

/**
 * Draws the toasts, clear of what can be pressed or filled in. Of several hosts the newest one does, so that a window
 * can bring its own.
 */
function ToastHost({
  autoHide = true,
  bottomOffset = 40,
  config = RENDERERS,
  keyboardOffset = 12,
  position = 'bottom',
  topOffset = 40,
  type = 'default',
  visibilityTime = 3500,
}: ToastHostProps) {
  const [host] = useState(() => Symbol('host'));
  // An older host gets undefined here, so it neither draws nor starts a timer that would clear the
  // newest host's toast.
  const shown = useToastStore((state) => (state.hosts.at(-1) === host ? state.shown : undefined));
  // `shown` is spread last, so what a toast says for itself wins over the host's props.
  const toast = shown && { autoHide, position, type, visibilityTime, ...shown };
  const keyboardHeight = useKeyboardHeight();
  const isMotionReduced = useReducedMotion();

  useEffect(() => {
    useToastStore.setState(({ hosts }) => ({ hosts: [...hosts, host] }));
    return () => useToastStore.setState(({ hosts }) => ({ hosts: hosts.filter((other) => other !== host) }));
  }, [host]);

  const hideAfter = toast?.autoHide ? toast.visibilityTime : undefined;
  // Depends on the object `shown`, which is new for each showing. A toast that follows another
  // after 3000 ms cancels the first timer and leaves at 6500, not at 3500.
  useEffect(() => {
    if (!shown || hideAfter === undefined) return;
    const timer = setTimeout(Toast.hide, hideAfter);
    return () => clearTimeout(timer);
  }, [hideAfter, shown]);

  const isTop = toast?.position === 'top';
  // With a keyboard of 300 the toast stands at 312 instead of 40.
  const bottom = keyboardHeight ? keyboardHeight + keyboardOffset : bottomOffset;
  const view = useRef<View>(null);
  // The way counts downwards, hence it is added to `top` but taken from `bottom`: -48 turns a
  // bottom of 40 into 88.
  const way = useFreePlace(view, {
    shown,
    home: isTop ? topOffset : bottom,
    margins: { top: topOffset, bottom },
  });
  const Renderer = config[toast?.type ?? 'default'];
  // Reduced motion drops the slide and keeps the fade; `ReduceMotion.Never` stops Reanimated from
  // skipping that as well.
  const entering = isMotionReduced ? FadeIn : isTop ? FadeInUp : FadeInDown;
  return (
    <View
      accessibilityLiveRegion={toast?.type === 'error' ? 'assertive' : 'polite'}
      pointerEvents="box-none"
      ref={view}
      style={[styles.host, isTop ? { top: topOffset + way } : { bottom: bottom - way }]}>
      {toast && (
        <Animated.View
          entering={entering.duration(FADE_MS).reduceMotion(ReduceMotion.Never)}
          exiting={FadeOut.duration(FADE_MS).reduceMotion(ReduceMotion.Never)}>
          <LowerEdgeProvider>
            <Renderer {...toast} />
          </LowerEdgeProvider>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ host: { alignItems: 'center', left: 0, position: 'absolute', right: 0 } });

export const TideraToastInstance = Object.assign(ToastHost, Toast);
