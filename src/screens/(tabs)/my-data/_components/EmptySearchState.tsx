/*
 * Shows a centred notice that quotes the search text back and offers some words to try. It is a
 * polite live region, so on Android the screen reader waits until it has finished speaking before
 * it reads out a changed text.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';

/** Says that a search has found nothing, and what there is to find. */
export function EmptySearchState({ searchQuery }: { searchQuery: string }) {
  const styles = createStyles(useTheme());
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice}>
      <Body color="secondary" style={styles.text}>{`No results found for "${searchQuery}"`}</Body>
      <Callout color="tertiary" style={styles.text}>
        Try searching for "glucose", "sleep", "calories", "health", "labs"...
      </Callout>
    </View>
  );
}

/**
 * The wide vertical padding sets the notice apart from the search field and the edges around it.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  notice: { gap: spacing.s, paddingHorizontal: spacing.l, paddingVertical: spacing.xxl },
  text: { textAlign: 'center' },
}));
