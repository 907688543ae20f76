/*
 * Centres the backend errors in a view that fills the screen and, where a retry is possible, puts
 * a button under them. The caller owns the retry: it passes the callback and tells through a flag
 * whether one is under way.
 */
import type { ComponentProps } from 'react';

import { MiniButton } from '@/design-system/buttons/MiniButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { BackendErrors } from './BackendErrors';

interface BackendErrorsContainerProps extends ComponentProps<typeof BackendErrors> {
  /**
   * Without it the errors stand alone, with no button.
   */
  onRetry?: () => void;
  /**
   * Disables the button during a retry, so that a second press does not start another one.
   */
  isRetrying?: boolean;
}

/** A screen that could not be loaded. */
export function BackendErrorsContainer({
  backendErrors,
  onRetry,
  isRetrying = false,
}: BackendErrorsContainerProps) {
  const styles = createStyles(useTheme());
  return (
    <TideraContentView defaultPadding style={styles.screen}>
      <BackendErrors backendErrors={backendErrors} />
      {onRetry && (
        <MiniButton
          containerStyle={styles.button}
          disabled={isRetrying}
          onPress={onRetry}
          title="Try again"
          type="low"
        />
      )}
    </TideraContentView>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1, justifyContent: 'center' },
  button: { alignSelf: 'center', marginTop: 30 },
}));
