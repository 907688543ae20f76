/*
 * Invites the member to suggest a check-in and owns the open state of the sheet for it. The button
 * opens the sheet, and the sheet's dismiss callback closes it; draft and sending are the sheet's
 * own affair.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Subhead } from '@/design-system/typography/Subhead';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { CheckInSuggestionModal } from './CheckInSuggestionModal';

/** Asks for check-ins that the app does not have yet. */
export function CheckInSuggestionSection() {
  const styles = createStyles(useTheme());
  // Set to true only by the button and to false only by onDismiss. The success callback merely
  // records an event, because the sheet calls onDismiss itself straight after it. The sheet is
  // rendered even while closed, and gets isVisible to tell the two apart.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.section}>
      <Subhead color="secondary">Don't see what you're looking for?</Subhead>
      <Footnote color="tertiary" style={styles.text}>
        Let us know what check-ins you'd like to see added in the future.
      </Footnote>
      <TideraButton
        buttonId="suggest-new-checkin"
        onPress={() => setIsOpen(true)}
        size="small"
        style={styles.button}
        title="Suggest a Check-in"
        type="grey"
      />
      <CheckInSuggestionModal
        isVisible={isOpen}
        onDismiss={() => setIsOpen(false)}
        onSubmitSuccess={() => posthogCapture('Check In Suggestion - Success Acknowledged')}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.m },
  text: { textAlign: 'center' },
  button: { marginTop: spacing.s },
}));
