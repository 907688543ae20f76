/*
 * Pins an Analyze button to the bottom of a panel, above the keyboard, on a gradient in the
 * panel's background colour.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { AboveKeyboardView } from '@/design-system/layout/AboveKeyboardView';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

interface AnalyzeBarProps {
  buttonId: string;
  onPress: () => void;
  /**
   * Space above the button, and with it the height over which the content fades.
   */
  paddingTop: number;
}

/** Stands over the foot of a panel, whose content fades out behind it. */
export function AnalyzeBar({ buttonId, onPress, paddingTop }: AnalyzeBarProps) {
  const { secondary } = useTheme().colors.background;
  // `box-none` and the gradient's `none` let touches beside the button reach the content behind.
  // Three evenly spaced colours make the upper half fade from clear to solid and keep the lower
  // half solid.
  return (
    <AboveKeyboardView
      needsBottomSafeAreaInset={false}
      pointerEvents="box-none"
      style={[styles.bar, { paddingTop }]}>
      <LinearGradient
        colors={[secondary + HexOpacity.percent0, secondary, secondary]}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      />
      <TideraButton buttonId={buttonId} onPress={onPress} size="small" title="Analyze" />
    </AboveKeyboardView>
  );
}

const styles = StyleSheet.create({
  bar: { bottom: 0, left: 0, paddingHorizontal: 20, position: 'absolute', right: 0 },
});
