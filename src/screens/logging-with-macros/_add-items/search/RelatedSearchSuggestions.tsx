/*
 * Draws a row of chips that scrolls sideways and hands the text of a pressed chip to the caller.
 * When the suggestions change, the row goes back to its start, and without suggestions nothing is
 * drawn.
 */
import { useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

interface RelatedSearchSuggestionsProps {
  /**
   * Each text is also the React key of its chip, so the same text must not come twice.
   */
  suggestions: readonly string[];
  onPressSuggestion: (text: string) => void;
}

/** Other things to search for, side by side. */
export function RelatedSearchSuggestions({ onPressSuggestion, suggestions }: RelatedSearchSuggestionsProps) {
  const styles = createStyles(useTheme());
  const list = useRef<ScrollView>(null);
  // Without this, new suggestions would appear at the offset to which the old ones were scrolled.
  // It goes by the identity of the array, so a caller that builds a new one at each render would
  // throw the row back each time. The hook has to stay above the early return, and the ref is null
  // while the row is not drawn.
  useLayoutEffect(() => list.current?.scrollTo({ x: 0, animated: false }), [suggestions]);
  if (!suggestions.length) return null;
  return (
    <TideraScrollView
      contentContainerStyle={styles.content}
      horizontal
      keyboardShouldPersistTaps="always"
      ref={list}
      showsHorizontalScrollIndicator={false}
      style={styles.row}>
      {suggestions.map((text) => (
        <OpacityButton
          buttonId={`LoggingFoodItemSearch.TappableSearchSuggestion.${text}`}
          key={text}
          onPress={() => onPressSuggestion(text)}
          style={styles.chip}>
          <Subhead>{text}</Subhead>
        </OpacityButton>
      ))}
    </TideraScrollView>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: { flexGrow: 0 },
  content: { gap: spacing.s, paddingHorizontal: spacing.s, paddingVertical: spacing.xs },
  chip: {
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: 16,
    borderWidth: 1,
    paddingHorizontal: spacing.sm,
    paddingVertical: 6,
  },
}));
