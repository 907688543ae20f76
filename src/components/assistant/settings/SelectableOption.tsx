/*
 * Wraps whatever it is given in a framed button and marks the chosen one twice, by its colours and
 * as selected for screen readers. Preset cards and the options of a single setting share it, so a
 * change to the frame shows in both.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface SelectableOptionProps {
  buttonId?: string;
  isSelected: boolean;
  /** Without it the option only shows what is the case. */
  onPress?: () => void;
  /**
   * Reaches the button through the rest props, apart from the frame's own style. A preset card
   * uses it to ask for 45% of the row.
   */
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A framed choice, which lights up when it is the chosen one. */
export function SelectableOption({ isSelected, children, ...button }: SelectableOptionProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      {...button}
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      style={[styles.frame, isSelected && styles.selected]}>
      {children}
    </OpacityButton>
  );
}

/**
 * The selected style comes later in the style array and so wins over the frame's border colour.
 * The border width stays 1, so choosing an option does not shift its content.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  frame: {
    borderColor: colors.border,
    borderRadius: borderRadii.mdxl,
    borderWidth: 1,
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 48,
    padding: spacing.sm,
  },
  selected: { backgroundColor: colors.background.glass, borderColor: colors.text.accent },
}));
