/*
 * Lays its children out as a centred row over the full width, with a line along the bottom. Given
 * onPress the whole row is a button; without it the same content style is put on a plain view, so
 * the strip keeps its height when it becomes pressable. A close button is added only when
 * onDismiss is given.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface StatusStripProps {
  /** Names the strip, and with ".dismiss" its close button. */
  stripId?: string;
  /** Without it the strip is still loading. */
  onPress?: () => void;
  /**
   * Replaces the derived name when the close button needs one of its own; a stripId of "goal"
   * otherwise gives "goal.dismiss".
   */
  dismissId?: string;
  dismissLabel?: string;
  /** Without it the strip stays. */
  onDismiss?: () => void;
  children: ReactNode;
}

/** One line under the days that tells where the member stands. */
export function StatusStrip({
  stripId = '',
  onPress,
  dismissId = `${stripId}.dismiss`,
  dismissLabel,
  onDismiss,
  children,
}: StatusStripProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.strip}>
      {onPress ? (
        <OpacityButton
          buttonId={stripId}
          containerStyle={styles.press}
          onPress={onPress}
          style={styles.content}>
          {children}
        </OpacityButton>
      ) : (
        <View style={styles.content}>{children}</View>
      )}
      {onDismiss && (
        <CloseButton
          accessibilityLabel={dismissLabel}
          buttonId={dismissId}
          containerStyle={styles.close}
          iconProps={{ size: 16 }}
          onPress={onDismiss}
        />
      )}
    </View>
  );
}

/**
 * The close button is placed absolutely, so its coming or going does not shift the centred
 * content. The wide side padding of the content leaves it room.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  strip: {
    backgroundColor: colors.background.glass,
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    justifyContent: 'center',
  },
  press: { width: '100%' },
  content: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: spacing.xxl,
  },
  close: { position: 'absolute', right: spacing.s },
}));
