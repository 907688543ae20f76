/*
 * Shows the disclosure facts with a button to agree, and whatever the parent passes as children
 * between the two. A press disables the button, awaits the parent's onAgree and, if that rejects,
 * logs the error, shows a toast and enables the button again. The panel does not hide itself: the
 * parent has to replace it once consent is stored.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Callout } from '@/design-system/typography/Callout';
import { Title3 } from '@/design-system/typography/Title3';
import { logger } from '@/lib/instrumentation/logger';

import { AssistantEmblem } from './AssistantEmblem';
import { DISCLOSURE } from './disclosure';

interface ConsentPanelProps {
  /**
   * Has to reject when consent could not be stored, since a rejection is the one sign of failure
   * that the panel acts on.
   */
  onAgree: () => Promise<void>;
  /** The questions that wait for it. */
  children?: ReactNode;
}

/** Stands in the chat's place until the member has agreed to it. */
export function ConsentPanel({ onAgree, children }: ConsentPanelProps) {
  const styles = createStyles(useTheme());
  const [isSending, setIsSending] = useState(false);
  const agree = async () => {
    // Raised before the await, so that the button is disabled while the request runs.
    setIsSending(true);
    try {
      await onAgree();
    } catch (error) {
      logger.error('[ConsentPanel] consent was not stored', { error });
      Toast.show({ type: 'error', text1: 'That could not be saved. Please try again.' });
      // Lowered only after a failure, to allow another try. After success the button stays
      // disabled for as long as the panel is still on screen.
      setIsSending(false);
    }
  };
  return (
    <ScrollView contentContainerStyle={styles.panel}>
      <AssistantEmblem patternId="consentIconGrain" />
      <Title3 accessibilityRole="header">Before you begin</Title3>
      {DISCLOSURE.map((fact) => (
        <Callout color="secondary" key={fact} style={styles.text}>
          {fact}
        </Callout>
      ))}
      {children}
      <TideraButton
        buttonId="quorvi.agree"
        disabled={isSending}
        onPress={() => void agree()}
        size="large"
        title="Agree and start"
        type="filled"
      />
    </ScrollView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  panel: {
    alignItems: 'center',
    flexGrow: 1,
    gap: spacing.m,
    justifyContent: 'center',
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.m,
  },
  text: { textAlign: 'center' },
}));
