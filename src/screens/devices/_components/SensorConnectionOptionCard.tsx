/*
 * Wraps the given content in a pressable card that can be marked as selected. The outer view
 * carries the surface and the shadow; the glass border within holds the press area and, if
 * selected, a further border rendered after it. No state is kept: the parent passes the selection
 * in and hears of presses.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SelectionBorder } from '@/design-system/buttons/SelectionBorder';
import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface SensorConnectionOptionCardProps {
  buttonId: string;
  isSelected: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** One choice of a sensor or of its connection. */
export function SensorConnectionOptionCard({
  buttonId,
  isSelected,
  onPress,
  children,
}: SensorConnectionOptionCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  // Later styles in the array win, so the selected border colour stands last to override one from
  // the shared surface.
  return (
    <View style={[styles.card, lightCardSurface, lightCardShadow, isSelected && styles.selected]}>
      <GlassBorder borderRadius={theme.borderRadii.xl}>
        <PressableWithHighlight
          accessibilityState={{ selected: isSelected }}
          onPress={onPress}
          pressableId={buttonId}>
          <View style={styles.content}>{children}</View>
        </PressableWithHighlight>
        {isSelected && <SelectionBorder borderRadius={theme.borderRadii.xl} />}
      </GlassBorder>
    </View>
  );
}

/**
 * Spreading false adds nothing, so this style sets the glass background in the dark theme only.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  card: { borderRadius: borderRadii.xl, ...(dark && { backgroundColor: colors.background.glass }) },
  selected: { borderColor: colors.selectedBorder },
  content: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, minHeight: 80, padding: spacing.m },
}));
