/*
 * Shows the disclosure facts again and tells the member whether they have been agreed to. While
 * consent stands, a button takes it back: the change is stored first, and the sheet closes only if
 * that succeeds. A failure is logged and shown in a toast, with the sheet still open for another
 * try.
 */
import { useState } from 'react';

import { useTideraGuideConsent } from '@/data/assistant/useTideraGuideConsent';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Toast } from '@/design-system/toast/Toast';
import { Callout } from '@/design-system/typography/Callout';
import { logger } from '@/lib/instrumentation/logger';

import { AssistantSheet } from './AssistantSheet';
import { DISCLOSURE } from './disclosure';

interface DisclosureSheetProps {
  isVisible: boolean;
  onClose: () => void;
}

/** What the member has agreed to, to read again or to take back. */
export function DisclosureSheet({ isVisible, onClose }: DisclosureSheetProps) {
  // The same flag picks the closing sentence and decides whether the button is there, so the two
  // cannot contradict each other.
  const { hasConsented, setConsent } = useTideraGuideConsent();
  const [isSending, setIsSending] = useState(false);
  const withdraw = async () => {
    setIsSending(true);
    try {
      // Awaited before onClose, because a rejection has to skip the closing and leave the member
      // on the sheet.
      await setConsent(false);
      onClose();
    } catch (error) {
      logger.error('[DisclosureSheet] consent was not withdrawn', { error });
      Toast.show({ type: 'error', text1: 'That could not be saved. Please try again.' });
    } finally {
      // Needed after success too: visibility is a prop, so the component can outlive its closing,
      // and a raised flag would leave the button disabled at the next consent.
      setIsSending(false);
    }
  };
  return (
    <AssistantSheet
      closeId="quorviDisclosure.close"
      isVisible={isVisible}
      onClose={onClose}
      patternId="disclosureIconGrain"
      title="Quorvi and your data">
      {DISCLOSURE.map((fact) => (
        <Callout key={fact}>{fact}</Callout>
      ))}
      <Callout color="secondary">
        {hasConsented
          ? 'You have agreed to this. If you take it back, Quorvi answers no more until you agree again.'
          : 'You are asked to agree before your first question.'}
      </Callout>
      {hasConsented && (
        <TideraButton
          buttonId="quorviDisclosure.withdraw"
          disabled={isSending}
          onPress={() => void withdraw()}
          size="medium"
          title="Take back my consent"
          type="grey"
        />
      )}
    </AssistantSheet>
  );
}
