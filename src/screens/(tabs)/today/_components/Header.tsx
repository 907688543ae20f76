import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HealthDataImportHeaderOverlay, useImportNotice } from './HealthDataImportHeaderOverlay';

const HEIGHT = 30;
const FADE = { duration: 150, easing: Easing.inOut(Easing.cubic) };

interface HeaderProps {
  children: ReactNode;
  /** Keeps clear of the phone's status bar. */
  touchesTopOfScreen: boolean;
}

/** The slim bar with the logo. It gives way to what the import of health data has to say. */
export function Header({ children, touchesTopOfScreen }: HeaderProps) {
  const { top } = useSafeAreaInsets();
  const paddingTop = touchesTopOfScreen ? top : 0;
  const isCovered = useImportNotice() !== null;
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isCovered ? 0 : 1, FADE) }));
  return (
    <View style={{ height: HEIGHT + paddingTop, paddingTop }}>
      <Animated.View style={[styles.bar, fade]}>{children}</Animated.View>
      <HealthDataImportHeaderOverlay />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
});
