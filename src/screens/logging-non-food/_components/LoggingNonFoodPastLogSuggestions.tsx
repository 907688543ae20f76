/*
 * Lists earlier logs that fit the current title and type. Each new title goes to the suggestions
 * hook, and what it returns is drawn as rows inside one card. Pressing a row changes the title in
 * the form state, which comes back here as a prop and leads to a new lookup.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { FadeIn } from '@/design-system/layout/FadeIn';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Subhead } from '@/design-system/typography/Subhead';

import { usePastLogSuggestions } from '../_data/usePastLogSuggestions';
import { LoggingNonFoodPastLogSuggestionItem } from './LoggingNonFoodPastLogSuggestionItem';

interface LoggingNonFoodPastLogSuggestionsProps {
  title: string;
  type: string;
}

/** What the member logged before, to log it again with one press. */
export const LoggingNonFoodPastLogSuggestions = memo(function LoggingNonFoodPastLogSuggestions({
  title,
  type,
}: LoggingNonFoodPastLogSuggestionsProps) {
  const styles = createStyles(useTheme());
  // Loading and results are independent. While loading, rows already there stay visible beside the
  // small spinner, and an empty list shows the heading and spinner alone. The notice that nothing
  // matches waits until loading has ended, as it would otherwise flash up before the first
  // results.
  const { isLoading, suggestions } = usePastLogSuggestions(title, type);
  // The title input has the focus when the form opens, so the keyboard is usually up. Without
  // "handled", the first tap on a row would just close the keyboard and the suggestion would need
  // a second one. The list takes the space left between the title card and the flags, and scrolls
  // within it.
  return (
    <ScrollingScreenContainer
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.list}>
      <View style={styles.header}>
        <Subhead accessibilityRole="header" color="secondary">
          Recent
        </Subhead>
        {isLoading && (
          <FadeIn>
            <LoadingIndicator size="small" />
          </FadeIn>
        )}
      </View>
      {suggestions.length > 0 && (
        <View style={styles.card}>
          <Separated>
            {suggestions.map(({ entry, label }) => (
              <LoggingNonFoodPastLogSuggestionItem key={entry.id} label={label} suggestion={entry} />
            ))}
          </Separated>
        </View>
      )}
      {!isLoading && suggestions.length === 0 && (
        <Callout color="tertiary" style={styles.nothing}>
          No recent logs match your search criteria.
        </Callout>
      )}
    </ScrollingScreenContainer>
  );
});

/**
 * In the dark theme the card has neither fill nor border; in the light one it has both. Hiding the
 * overflow clips the rows to the rounded corners, which the highlight of a pressed first or last
 * row would otherwise cover.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  list: { flex: 1 },
  content: { paddingBottom: spacing.m, paddingHorizontal: Layout.padding.screenHorizontal },
  header: { flexDirection: 'row', gap: spacing.s, paddingVertical: spacing.s },
  card: {
    backgroundColor: dark ? colors.transparent : colors.background.secondary,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lg,
    borderWidth: dark ? 0 : 1,
    overflow: 'hidden',
  },
  nothing: { paddingVertical: spacing.m },
}));
