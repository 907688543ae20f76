import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface TodayHeaderPillProps {
  pillId: string;
  accessibilityHint?: string;
  onPress: () => void;
  children: ReactNode;
  /** Lies over the pill's corner. */
  badge?: ReactNode;
}

/** One of the two controls above the strip of days. */
export function TodayHeaderPill({
  pillId,
  accessibilityHint,
  onPress,
  children,
  badge,
}: TodayHeaderPillProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const borderRadius = theme.borderRadii.lgxl;
  const { scaleStyle, onActiveStateChange, HighlightOverlay } = usePressAnimation({
    borderGlow: true,
    borderRadius,
  });
  return (
    <Animated.View style={[styles.raised, scaleStyle]}>
      <GlassBorder borderRadius={borderRadius}>
        <Control
          accessibilityHint={accessibilityHint}
          elementId={pillId}
          onActiveStateChange={onActiveStateChange}
          onPress={onPress}>
          <View style={styles.pill}>
            {children}
            <HighlightOverlay />
          </View>
        </Control>
      </GlassBorder>
      {badge}
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  raised: {
    borderRadius: borderRadii.lgxl,
    ...(!dark && {
      backgroundColor: colors.background.secondary,
      boxShadow: `0 2px 8px ${colors.divider}`,
    }),
  },
  pill: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    flexDirection: 'row',
    gap: spacing.s,
    height: 40,
    paddingHorizontal: spacing.m,
  },
}));
