/*
 * Draws a table in two halves: names stand still on the left while the figures scroll sideways on
 * the right. The halves are separate views, so their rows line up only because both use the same
 * fixed heights. Column widths are computed from the texts shown, once for header and rows
 * together. Screen readers get each row as one sentence on its name cell, and the figures are
 * hidden from them.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { calculateNetCarbs } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';
import {
  getCompactMacronutrientName,
  getDisplayableMacronutrientValue,
  startCase,
} from '@/lib/macros/macroTexts';

import { getColorForMacronutrient } from './macroColors';

/**
 * This order holds for the columns on screen and for the spoken sentence.
 */
const COLUMNS = [
  'calories',
  'protein',
  'fat',
  'saturatedFat',
  'carbs',
  'fiber',
  'sugar',
  'netCarbs',
] as const;
type Column = (typeof COLUMNS)[number];

interface MacrosTableRow {
  name: string;
  icon?: ReactNode;
  macros: Macros;
}

/**
 * Net carbs are calculated from the other macros; the remaining columns are read directly.
 */
const valueIn = (column: Column, macros: Macros) =>
  column === 'netCarbs' ? calculateNetCarbs(macros) : macros[column];

function textOf(column: Column, macros: Macros): string {
  const value = valueIn(column, macros);
  // A missing value, or one that rounds to 0, shows as a dash: 0.4 does, 0.5 rounds to 1 and is
  // written out.
  return Math.round(value ?? 0) ? getDisplayableMacronutrientValue(value, column) : '-';
}

/** A row as it is heard, where no column stands above a number. */
const describe = ({ name, macros }: MacrosTableRow) =>
  `${name}: ${COLUMNS.map((column) => `${startCase(column)} ${Math.round(valueIn(column, macros) ?? 0)}`).join(', ')}`;

/**
 * The width reckoned for one character, whatever the character is.
 */
const DIGIT = 7;
const SMALLEST_CELL = 28;
const SMALLEST_CALORIES_CELL = 45;
/** The lines of a name still fit into its row. */
const LARGEST_TEXT = 1.1;
/**
 * The height is fixed and the name's lines are capped to fit it, for a row that grew with its name
 * would no longer meet its figures.
 */
const USUAL_ROW = { height: 40, lines: 2 };
const ROW_OF_LARGE_TEXT = { height: 58, lines: 3 };

/** All cells of a column are as wide as its longest number needs. */
function widthOf(column: Column, rows: readonly MacrosTableRow[]): number {
  // One character is added as room. Five characters need (5 + 1) * 7 = 42, which stands in most
  // columns but is raised to 45 for calories; three need 28, exactly the smallest cell.
  const longest = Math.max(...rows.map(({ macros }) => textOf(column, macros).length));
  return Math.max(column === 'calories' ? SMALLEST_CALORIES_CELL : SMALLEST_CELL, (longest + 1) * DIGIT);
}

/** One row of nutrients for each food or meal, by its key. It reaches the edges of the card that it closes. */
export function MacrosTable({ items }: { items: ReadonlyMap<string, MacrosTableRow> }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { height, lines } = useIsTextLarge() ? ROW_OF_LARGE_TEXT : USUAL_ROW;
  // Stands below the hooks, which have to run on every render, and before the widths, which need
  // at least one row.
  if (!items.size) return null;
  // A Map keeps the order of insertion, so the caller decides the order of the rows.
  const rows = [...items];
  // The same style goes to a column's header and its figures, which keeps them aligned. It is a
  // minimum: cells share any space left over.
  const cells = COLUMNS.map((column) => ({
    column,
    style: [styles.cell, { minWidth: widthOf(column, [...items.values()]) }],
  }));
  // Has to come after the row style in the list, as it takes away the bottom line set there. For
  // other rows it is false, which React Native skips.
  const lastOf = (index: number) => index === rows.length - 1 && styles.last;
  return (
    <View style={styles.table}>
      <View style={styles.names}>
        <View style={styles.header} />
        {rows.map(([key, row], index) => (
          <View
            accessibilityLabel={describe(row)}
            accessible
            key={key}
            style={[styles.row, { height }, styles.nameCell, lastOf(index)]}>
            {row.icon}
            <Caption1
              color="secondary"
              fontWeight="500"
              maxFontSizeMultiplier={LARGEST_TEXT}
              numberOfLines={lines}
              style={styles.name}>
              {row.name}
            </Caption1>
          </View>
        ))}
      </View>
      <ScrollView contentContainerStyle={styles.values} horizontal showsHorizontalScrollIndicator={false}>
        <View aria-hidden style={styles.columns}>
          <View style={[styles.header, styles.lastCells]}>
            {cells.map(({ column, style }) => (
              <Caption2Strong
                color={getColorForMacronutrient(column, theme)}
                key={column}
                maxFontSizeMultiplier={LARGEST_TEXT}
                numberOfLines={1}
                style={style}>
                {getCompactMacronutrientName(column)}
              </Caption2Strong>
            ))}
          </View>
          {rows.map(([key, { macros }], index) => (
            <View key={key} style={[styles.row, { height }, styles.lastCells, lastOf(index)]}>
              {cells.map(({ column, style }) => (
                <Caption1 key={column} maxFontSizeMultiplier={LARGEST_TEXT} numberOfLines={1} style={style}>
                  {textOf(column, macros)}
                </Caption1>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The negative margins cancel a card padding of spacing.m, so the table relies on a parent with
 * that padding. The header style serves both halves, and its height must stay common to them.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => {
  const line = { borderBottomWidth: 1, borderColor: colors.glassDivider };
  return {
    table: { flexDirection: 'row', marginBottom: -spacing.m, marginHorizontal: -spacing.m },
    names: { borderColor: colors.glassDivider, borderRightWidth: 1, width: 140 },
    header: { ...line, alignItems: 'center', flexDirection: 'row', height: 28 },
    row: { ...line, alignItems: 'center', flexDirection: 'row' },
    last: { borderBottomWidth: 0 },
    nameCell: { gap: spacing.xs, paddingHorizontal: spacing.s },
    name: { flexShrink: 1 },
    values: { flexGrow: 1 },
    columns: { flexGrow: 1 },
    // The lines below reach the card's edge, the figures do not.
    lastCells: { paddingRight: spacing.xs },
    cell: { flex: 1, textAlign: 'center' },
  };
});
