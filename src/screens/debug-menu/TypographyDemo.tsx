/*
 * Draws a specimen of each text style, one row per entry of a constant table. The first name is
 * set in the style it names, and below it stands the component to import for it. A new style needs
 * no more than an import and a line in the table, and the rows appear in the table's order.
 */
import { View } from 'react-native';

import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Caption2 } from '@/design-system/typography/Caption2';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Headline } from '@/design-system/typography/Headline';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title1 } from '@/design-system/typography/Title1';
import { Title2 } from '@/design-system/typography/Title2';
import { Title3 } from '@/design-system/typography/Title3';
import { XLTitle } from '@/design-system/typography/XLTitle';
import { XXLTitle } from '@/design-system/typography/XXLTitle';

/** The name in the design files, the name in the code, and the text itself. */
const ROWS = [
  ['XXL-Title', 'XXLTitle', XXLTitle],
  ['XL-Title', 'XLTitle', XLTitle],
  ['Large-Title', 'LargeTitle', LargeTitle],
  ['Title-1', 'Title1', Title1],
  ['Title-2', 'Title2', Title2],
  ['Title-3', 'Title3', Title3],
  ['Headline', 'Headline', Headline],
  ['Body', 'Body', Body],
  ['Callout', 'Callout', Callout],
  ['Subhead', 'Subhead', Subhead],
  ['Footnote', 'Footnote', Footnote],
  ['Footnote-Strong', 'FootnoteStrong', FootnoteStrong],
  ['Caption-1', 'Caption1', Caption1],
  ['Caption-1-Strong', 'Caption1Strong', Caption1Strong],
  ['Caption-2', 'Caption2', Caption2],
  ['Caption-2-Strong', 'Caption2Strong', Caption2Strong],
  ['Eyebrow', 'Eyebrow', Eyebrow],
] as const;

/**
 * The table is declared as const, which keeps each row a tuple of three: without it, all three
 * positions would share one type and the third could not be used as a tag.
 */
export function TypographyDemo() {
  useNewScreenHeaderStyle('Typography Demo');
  const styles = createStyles(useTheme());
  // The third element is bound to a capitalised name because JSX reads a lowercase tag as a
  // built-in element. The row for Title1 shows "Title-1" set in Title1 and then "Component Name:
  // Title1". Component names serve as keys, so a style may be listed only once.
  return (
    <ScrollingScreenContainer contentContainerStyle={styles.page} touchesEdges="bottom">
      {ROWS.map(([figmaName, componentName, Sample]) => (
        <View key={componentName} style={styles.row}>
          <Sample>{figmaName}</Sample>
          <View style={styles.caption}>
            <Caption1 color="tertiary">Component Name:</Caption1>
            <Caption1Strong>{componentName}</Caption1Strong>
          </View>
        </View>
      ))}
    </ScrollingScreenContainer>
  );
}

/**
 * Space between rows comes from each row's vertical padding, so two neighbours stand twice
 * spacing.sm apart, while the gap inside a row is spacing.xs.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  page: { paddingHorizontal: spacing.l, paddingVertical: spacing.m },
  row: { gap: spacing.xs, paddingVertical: spacing.sm },
  caption: { flexDirection: 'row', gap: spacing.xs },
}));
