/*
 * Lays out a full-screen question: the heading on top, the caller's input in the middle, and a
 * submit button with an optional footer below. It keeps no answer itself. The caller holds the
 * value behind the children and reads it in onSubmit.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title2 } from '@/design-system/typography/Title2';

/**
 * Exported apart from the form's props, so that a question built on the form can take the button's
 * settings and pass them on.
 */
export interface IntakeButton {
  buttonId: string;
  buttonTitle?: string;
  /**
   * While true the button is disabled and reads "Saving...", whatever buttonTitle says, which
   * blocks a second submit.
   */
  isLoading?: boolean;
  onSubmit: () => void;
}

interface IntakeFormProps extends IntakeButton {
  question: string;
  /**
   * Blocks the button without changing its title, for instance while no answer has been chosen.
   */
  disabled?: boolean;
  children: ReactNode;
  /** Stands under the button. */
  footer?: ReactNode;
}

/** A question that fills the screen, with its answer in the middle and the button at the bottom. */
export function IntakeForm({
  question,
  children,
  footer,
  buttonId,
  buttonTitle = 'Save',
  disabled = false,
  isLoading = false,
  onSubmit,
}: IntakeFormProps) {
  const styles = createStyles(useTheme());
  return (
    <TideraContentView style={styles.screen}>
      <Title2 accessibilityRole="header" style={styles.question}>
        {question}
      </Title2>
      <View style={styles.answer}>{children}</View>
      <View style={styles.footer}>
        <TideraButton
          buttonId={buttonId}
          disabled={disabled || isLoading}
          onPress={onSubmit}
          title={isLoading ? 'Saving...' : buttonTitle}
        />
        {footer}
      </View>
    </TideraContentView>
  );
}

/**
 * The answer takes all the height left over, which pushes the footer to the bottom edge.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  question: {
    marginBottom: spacing.ml,
    marginHorizontal: spacing.l,
    marginTop: spacing.xl,
    textAlign: 'center',
  },
  answer: { flex: 1, justifyContent: 'center' },
  footer: { gap: spacing.s, paddingBottom: spacing.m, paddingHorizontal: spacing.l, paddingTop: spacing.m },
}));
