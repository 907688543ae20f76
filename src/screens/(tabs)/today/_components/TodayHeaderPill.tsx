/*
 * Draws a rounded glass pill around its children, with a press animation and an optional badge in
 * the corner. The animation hook joins the parts: Control reports its active state, the outer view
 * takes the scale, and the overlay inside the pill shows the highlight. A locked pill is dimmed
 * and carries a lock in place of its badge.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { LockBadge } from '@/design-system/badges/LockBadge';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface TodayHeaderPillProps {
  pillId: string;
  accessibilityHint?: string;
  /**
   * Also called while the pill is locked, as the lock changes only the look; the caller has to
   * decide what a press then does.
   */
  onPress: () => void;
  children: ReactNode;
  /** Lies over the pill's corner. */
  badge?: ReactNode;
  /** Opens only once the member is set up. */
  isLocked?: boolean;
}

/** One of the two controls above the strip of days. */
export function TodayHeaderPill({
  pillId,
  accessibilityHint,
  onPress,
  children,
  badge,
  isLocked = false,
}: TodayHeaderPillProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const borderRadius = theme.borderRadii.lgxl;
  const { scaleStyle, onActiveStateChange, HighlightOverlay } = usePressAnimation({
    borderGlow: true,
    borderRadius,
  });
  // The lock lies outside the glass border, so the opacity of 0.4 does not dim it, yet inside the
  // animated view, so it scales with the pill.
  return (
    <Animated.View style={[styles.raised, scaleStyle]}>
      <GlassBorder borderRadius={borderRadius} style={isLocked && styles.locked}>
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
      {isLocked ? <LockBadge size="small" style={styles.lock} /> : badge}
    </Animated.View>
  );
}

/**
 * In the dark theme the spread value is false, which adds nothing, so background and shadow exist
 * only in the light theme.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  raised: {
    borderRadius: borderRadii.lgxl,
    ...(!dark && {
      backgroundColor: colors.background.secondary,
      boxShadow: `0 2px 8px ${colors.divider}`,
    }),
  },
  locked: { opacity: 0.4 },
  lock: { position: 'absolute', right: 0, top: 0 },
  pill: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    flexDirection: 'row',
    gap: spacing.s,
    height: 40,
    paddingHorizontal: spacing.m,
  },
}));
