import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const HEIGHT = 30;

interface HeaderProps {
  children: ReactNode;
  /** Keeps clear of the phone's status bar. */
  touchesTopOfScreen: boolean;
}

/** The slim bar with the logo. */
export function Header({ children, touchesTopOfScreen }: HeaderProps) {
  const { top } = useSafeAreaInsets();
  const paddingTop = touchesTopOfScreen ? top : 0;
  return <View style={[styles.bar, { height: HEIGHT + paddingTop, paddingTop }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
});
