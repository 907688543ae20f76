/*
 * Provides the common frame for explanations: a bottom sheet with a title, a close button and a
 * body for the children. It keeps no state of its own, so the parent controls visibility and has
 * to react to onClose.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

interface ExplanationSheetProps {
  isVisible: boolean;
  /**
   * Called for a tap on the backdrop, a swipe and the close button alike. The sheet stays open
   * until the parent sets isVisible to false.
   */
  onClose: () => void;
  title: string;
  closeButtonId: string;
  children: ReactNode;
}

/** Says what a category, a grade or a score means. */
export function ExplanationSheet({
  isVisible,
  onClose,
  title,
  closeButtonId,
  children,
}: ExplanationSheetProps) {
  const styles = createStyles(useTheme());
  return (
    <BottomSheetModal
      defaultPadding
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      showTopSwipeBar>
      <View style={styles.header}>
        <Title3 accessibilityRole="header" style={styles.title}>
          {title}
        </Title3>
        <CloseButton buttonId={closeButtonId} onPress={onClose} useCircleVariation />
      </View>
      <View style={styles.text}>{children}</View>
    </BottomSheetModal>
  );
}

/**
 * The title's flex pushes the close button to the far edge. The gap separates direct children of
 * the body, and a fragment's children count as such, so sections need no spacing between their
 * paragraphs.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { alignItems: 'center', flexDirection: 'row', marginBottom: spacing.sm },
  title: { flex: 1 },
  text: { gap: spacing.s },
}));
