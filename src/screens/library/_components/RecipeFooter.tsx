/*
 * Shows the body of a recipe under two tabs. The chosen tab is local state and decides two things
 * at once: the note above the parts, and which of two components draws each part. Both components
 * take the same props, so the loop over the recipe's components need not know which one is in use.
 * Text size comes from the caller and is passed down to the tabs and the parts.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { type FormatSize, formatSizeMap } from '@/components/library/formatSizeMap';
import type { RecipeComponentBlock, RecipeContent } from '@/data/library/records/Recipe';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title3 } from '@/design-system/typography/Title3';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

import { TopTabsSelector } from './TopTabsSelector';

/**
 * `as const` keeps the two literals, from which the type of the tab state is derived; the same
 * strings are the labels on screen.
 */
const TABS = ['Ingredients', 'Directions'] as const;

interface PartProps {
  part: RecipeComponentBlock;
  formatSize: FormatSize;
}

/**
 * Gives one row per ingredient, with a line before each row but the first, so three ingredients
 * get two lines and a single one gets none. The amount has a fixed width to keep the names aligned
 * in a column.
 */
function Ingredients({ formatSize, part }: PartProps) {
  const styles = createStyles(useTheme());
  const isTextLarge = useIsTextLarge();
  const size = formatSizeMap[formatSize];
  return part.ingredients.map(({ _uid, amount, name }, index) => (
    <Fragment key={_uid}>
      {index > 0 && <SeparatorWithoutMargin />}
      <View style={styles.ingredient}>
        <Body color="secondary" style={[size, isTextLarge ? styles.wideAmount : styles.amount]}>
          {amount}
        </Body>
        <Body color="secondary" style={[size, styles.name]}>
          {name}
        </Body>
      </View>
    </Fragment>
  ));
}

/**
 * Numbers are shown only when the part has more than one step, and they restart in each part:
 * parts with 3 and 2 directions read STEP 1 to 3, then STEP 1 to 2.
 */
function Directions({ formatSize, part: { directions } }: PartProps) {
  const styles = createStyles(useTheme());
  const size = formatSizeMap[formatSize];
  return directions.map(({ _uid, body }, index) => (
    <View key={_uid} style={styles.step}>
      {directions.length > 1 && <Subhead style={size}>{`STEP ${index + 1}`}</Subhead>}
      <Body color="secondary" style={size}>
        {body}
      </Body>
    </View>
  ));
}

/** What goes into a recipe, and how it is made. */
export function RecipeFooter({ formatSize, recipe }: { recipe: RecipeContent; formatSize: FormatSize }) {
  const styles = createStyles(useTheme());
  const [tab, setTab] = useState<(typeof TABS)[number]>('Ingredients');
  const isIngredients = tab === 'Ingredients';
  // An empty note is left out by the `!!note` check below.
  const note = isIngredients ? recipe.yield : recipe.preparation_instructions.toUpperCase();
  // Switching tabs changes the component type, so React mounts the parts anew and keeps no state
  // from the other tab.
  const Part = isIngredients ? Ingredients : Directions;
  return (
    <>
      <TopTabsSelector formatSize={formatSize} items={TABS} onSelect={setTab} selected={tab} />
      <View style={styles.parts}>
        {!!note && <Subhead color="tertiary">{note}</Subhead>}
        {recipe.components.map((part, index) => (
          <View key={part._uid} style={index > 0 && styles.laterPart}>
            {recipe.components.length > 1 && <Title3>{part.name}</Title3>}
            <Part formatSize={formatSize} part={part} />
          </View>
        ))}
      </View>
    </>
  );
}

const createStyles = stylesFromTheme(() => ({
  parts: { paddingBottom: 60, paddingHorizontal: 20, paddingTop: 24 },
  laterPart: { marginTop: 24 },
  ingredient: { flexDirection: 'row', gap: 10, paddingVertical: 10 },
  amount: { width: 80 },
  wideAmount: { width: 112 },
  name: { flex: 1 },
  step: { gap: 4, marginTop: 16 },
}));
