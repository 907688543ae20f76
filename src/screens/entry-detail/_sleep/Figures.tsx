/*
 * Lays out label and value pairs in a wrapping grid, shared by the cards of the sleep report.
 * Cells take half the row, or the whole row when useIsTextLarge reports large text, and screen
 * readers meet each pair as one element.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

export interface Figure {
  /**
   * Also the React key, so labels must be unique within one list.
   */
  label: string;
  value: string;
  /** Of a dot before the label. */
  color?: string;
}

/** Labels over their values, two in a row where they have room. */
export function Figures({ figures }: { figures: readonly Figure[] }) {
  const styles = createStyles(useTheme());
  const width = useIsTextLarge() ? '100%' : '50%';
  return (
    <View style={styles.grid}>
      {figures.map(({ color, label, value }) => (
        <View accessible key={label} style={[styles.figure, { width }]}>
          <View style={styles.label}>
            {color && <View style={[styles.dot, { backgroundColor: color }]} />}
            <Footnote color="secondary">{label}</Footnote>
          </View>
          <Headline adjustsFontSizeToFit numberOfLines={1}>
            {value}
          </Headline>
        </View>
      ))}
    </View>
  );
}

/**
 * The space between columns is padding inside the cell. A column gap would push two cells of 50%
 * past the row's width and wrap the second.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.m },
  figure: { gap: spacing.xxs, paddingRight: spacing.s },
  label: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  dot: { borderRadius: 4, height: 8, width: 8 },
}));
