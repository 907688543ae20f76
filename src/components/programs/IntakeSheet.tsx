/*
 * Frames one input in a bottom sheet with a title, a close button and a save button. The caller
 * owns both the visibility and the value: the backdrop and the close button call onDismiss, the
 * save button calls onSave, and nothing here hides the sheet by itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title2 } from '@/design-system/typography/Title2';

/**
 * The part that a specific sheet takes from its parent and spreads into IntakeSheet untouched.
 */
export interface IntakeSheetProps {
  visible: boolean;
  onDismiss: () => void;
  /**
   * Disables saving and changes the button's title while a write runs. Dismissing stays possible.
   */
  isSubmitting: boolean;
}

/**
 * The save button's id has a longer form than the close button's: "idealWeight" gives
 * "idealWeightBottomModal.save".
 */
interface Props extends IntakeSheetProps {
  /** Names the controls: "idealWeight.close". */
  sheetId: string;
  title: string;
  disabled?: boolean;
  onSave: () => void;
  children: ReactNode;
}

/** One answer in a sheet. It stays until the caller has saved and closes it. */
export function IntakeSheet({
  visible,
  onDismiss,
  isSubmitting,
  sheetId,
  title,
  disabled = false,
  onSave,
  children,
}: Props) {
  const styles = createStyles(useTheme());
  return (
    <BottomSheetModal defaultPadding isVisible={visible} onBackdropPress={onDismiss}>
      <View style={styles.header}>
        <Title2 accessibilityRole="header">{title}</Title2>
        <CloseButton buttonId={`${sheetId}.close`} containerStyle={styles.close} onPress={onDismiss} />
      </View>
      {children}
      <TideraButton
        buttonId={`${sheetId}BottomModal.save`}
        disabled={disabled || isSubmitting}
        onPress={onSave}
        style={styles.save}
        title={isSubmitting ? 'Saving...' : 'Save'}
      />
    </BottomSheetModal>
  );
}

/**
 * The close button is positioned absolutely, so it takes no room in the header and the title stays
 * centred across the full width.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { alignItems: 'center', justifyContent: 'center', marginBottom: spacing.m, minHeight: 44 },
  close: { position: 'absolute', right: 0 },
  save: { marginTop: spacing.l },
}));
