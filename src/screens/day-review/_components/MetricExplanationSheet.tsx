/*
 * Shows a sheet with a title, a close button, the explanation given as children and a button to
 * dismiss it. It keeps no state: the caller holds `isVisible`, and a tap on the backdrop, a swipe
 * and both buttons merely call `onClose`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface MetricExplanationSheetProps {
  isVisible: boolean;
  /**
   * Has to set `isVisible` to false, or the sheet stays open. It takes no argument that tells
   * which way the member closed it.
   */
  onClose: () => void;
  title: ReactNode;
  children: ReactNode;
}

/** What a number of the day means. */
export function MetricExplanationSheet({ isVisible, onClose, title, children }: MetricExplanationSheetProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <BottomSheetModal
      backgroundColor={theme.colors.background.primary}
      defaultPadding
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}>
      <View style={styles.content}>
        <View style={styles.heading}>
          <View style={styles.title}>{title}</View>
          <CloseButton buttonId="dayReviewMetric.closeButton" onPress={onClose} useCircleVariation />
        </View>
        {children}
        <TideraButton
          buttonId="dayReviewMetric.dismissButton"
          containerStyle={styles.dismiss}
          onPress={onClose}
          size="medium"
          title="Dismiss"
          type="tinted"
        />
      </View>
    </BottomSheetModal>
  );
}

/**
 * The title takes the width that is left, which keeps the close button at the right edge however
 * short the title is.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.sm },
  heading: { alignItems: 'flex-start', flexDirection: 'row', gap: spacing.m },
  title: { flex: 1 },
  dismiss: { marginTop: spacing.sm },
}));
