/*
 * Draws parsed ingredients as bulleted rows on a card, with an optional footer below them. The
 * depth of an ingredient sets its indent, so a flat array can show groups within groups. The only
 * state is whether a long list is open; while it isn't, the rows are cut and the last of them fade
 * into the card.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';

import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Divider } from '@/design-system/layout/Divider';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

import type { Ingredient, ParsedIngredients } from './parseIngredientsDescription';

const SHOWN_AT_FIRST = 6;
const GROUP_INDENT = 24;
const FURTHER_INDENT = 16;

/**
 * The first level steps in further than those below it: depth 0 gives 0, depth 1 gives 24, depth 2
 * gives 40 and depth 3 gives 56.
 */
const indentOf = (depth: number) => (depth ? GROUP_INDENT + (depth - 1) * FURTHER_INDENT : 0);

/** "Chocolate (20%)" */
const toText = ({ name, percentage, measure }: Ingredient) =>
  [name, percentage && `(${percentage})`, measure && `(${measure})`].filter(Boolean).join(' ');

/** The ingredients in their order, those of a group below it. A long list opens at its start. */
export function IngredientsList({ ingredients, footer }: ParsedIngredients) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [isOpen, setIsOpen] = useState(false);
  // Six ingredients are shown whole and without a button. With seven, the first six appear above
  // "Show All (7)".
  const isLong = ingredients.length > SHOWN_AT_FIRST;
  const isCut = isLong && !isOpen;
  const shown = isCut ? ingredients.slice(0, SHOWN_AT_FIRST) : ingredients;
  // The gradient appends two hex digits of opacity to this colour, so the theme must give it as
  // #rrggbb. It has to match the card's own background, or the fade would end in a visible band.
  const ground = theme.colors.background.secondary;
  return (
    <View style={styles.list}>
      <View style={styles.rows}>
        {shown.map((ingredient, index) => (
          <View
            // A package can name one thing twice.
            key={index}
            style={[styles.row, { marginLeft: indentOf(ingredient.depth) }]}>
            <Footnote color="tertiary">•</Footnote>
            <Footnote color="secondary" style={styles.text}>
              {toText(ingredient)}
            </Footnote>
          </View>
        ))}
        {isCut && (
          <LinearGradient
            colors={[`${ground}00`, `${ground}40`, `${ground}80`, ground]}
            pointerEvents="none"
            style={styles.fade}
          />
        )}
      </View>
      {footer && (
        <>
          <Divider leftIndent={0} />
          <Footnote color="secondary" style={styles.footer}>
            {footer}
          </Footnote>
        </>
      )}
      {isLong && (
        <InlineTextButton
          buttonId="foodEvaluation.showMoreIngredients"
          label={isOpen ? 'Show Less' : `Show All (${ingredients.length})`}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  list: {
    backgroundColor: colors.background.secondary,
    borderRadius: borderRadii.mdxl,
    gap: spacing.s,
    padding: spacing.sm,
  },
  rows: { gap: spacing.xs },
  row: { flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
  fade: { bottom: 0, height: 60, left: 0, position: 'absolute', right: 0 },
  footer: { fontStyle: 'italic' },
  toggle: { alignSelf: 'center' },
}));
