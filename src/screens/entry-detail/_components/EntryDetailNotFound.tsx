/*
 * Tells the member that a log cannot be shown, in one of two ways. With a retry function it offers
 * to load again; without one it states that nothing was found. Both stand on PlaceholderPage,
 * which sets the header.
 */
import { StyleSheet } from 'react-native';

import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Headline } from '@/design-system/typography/Headline';

import { PlaceholderPage } from './PlaceholderPage';

interface EntryDetailNotFoundProps {
  /**
   * Its message is shown only when onTryAgain is absent. With a retry at hand the fixed failure
   * text is used instead.
   */
  error?: Error | null;
  /** It could not be asked for. */
  onTryAgain?: () => unknown;
}

export const EntryDetailNotFound = ({ error, onTryAgain }: EntryDetailNotFoundProps) =>
  onTryAgain ? (
    <PlaceholderPage>
      <LoadFailure failure="This log could not be loaded" refetch={onTryAgain} />
    </PlaceholderPage>
  ) : (
    <PlaceholderPage>
      <Headline accessibilityRole="header" style={styles.title}>
        Entry or zone not found
      </Headline>
      <SeparatorWithoutMargin />
      {error && (
        <Caption1 color="secondary" style={styles.reason}>
          {error.message}
        </Caption1>
      )}
    </PlaceholderPage>
  );

const styles = StyleSheet.create({
  title: { marginBottom: 16, textAlign: 'center' },
  reason: { padding: 16, textAlign: 'center' },
});
