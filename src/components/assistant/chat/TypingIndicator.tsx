/*
 * Draws a chat bubble with animated dots while `isVisible` is true and nothing otherwise.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { ThreeDotAnimation } from './ThreeDotAnimation';

/** Stands for a reply of which nothing can be read yet. */
export const TypingIndicator = memo(function TypingIndicator({ isVisible }: { isVisible: boolean }) {
  // `useTheme` has to stay above the early return, because hooks must run in the same order on
  // each render.
  const styles = createStyles(useTheme());
  if (!isVisible) return null;
  // `accessible` makes the bubble a single element for screen readers, so they read the label
  // rather than the dots inside.
  return (
    <View accessibilityLabel="Quorvi is writing" accessible style={styles.bubble}>
      <ThreeDotAnimation dotContainerStyle={styles.dots} dotStyle={styles.dot} />
    </View>
  );
});

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  bubble: {
    alignSelf: 'flex-start',
    backgroundColor: colors.background.glass,
    borderRadius: 20,
    borderBottomLeftRadius: 4,
    marginHorizontal: spacing.m,
    maxWidth: '80%',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  dots: { flexDirection: 'row', gap: 4 },
  dot: { backgroundColor: colors.text.tertiary, borderRadius: 3, height: 6, width: 6 },
}));
