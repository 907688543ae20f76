/*
 * Puts together the frame, the scrolling body and the button bar for a simple task. The body and
 * the bar are both children of ScreenWrapperV2, which gives them one shared bottom inset.
 */
import type { ReactNode } from 'react';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { NavigationV2 } from './NavigationV2';
import { OnboardingScrollView } from './OnboardingScrollView';
import { ScreenWrapperV2 } from './ScreenWrapperV2';

interface TaskScreenProps {
  title?: string;
  children: ReactNode;
  /** Goes on. Without it there are no buttons. */
  onSubmit?: () => void;
  submitTitle?: string;
  isSubmitDisabled?: boolean;
  /** Without it the task cannot be left for later. */
  onSkip?: () => void;
  skipTitle?: string;
}

/** A set-up task that fits one scrolling page. */
export function TaskScreen(props: TaskScreenProps) {
  // The bar depends on onSubmit alone, so a task that passes just onSkip shows no skip button
  // either.
  const { children, isSubmitDisabled, onSkip, onSubmit, skipTitle, submitTitle, title } = props;
  const styles = createStyles(useTheme());
  return (
    <ScreenWrapperV2 headerTitle={title}>
      <OnboardingScrollView contentContainerStyle={styles.content}>{children}</OnboardingScrollView>
      {onSubmit && (
        <NavigationV2
          disabled={isSubmitDisabled}
          nextButtonTitle={submitTitle}
          onSkip={onSkip}
          onSubmit={onSubmit}
          skipButtonTitle={skipTitle}
        />
      )}
    </ScreenWrapperV2>
  );
}

/**
 * There is no bottom padding here because OnboardingScrollView sets it, using the larger of the
 * content's own value and the clearance for the bar.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m, paddingHorizontal: spacing.l, paddingTop: spacing.m },
}));
