/*
 * Draws a habit card from values that are already computed, without loading any data. The upper
 * row holds the metric's name and goal, the lower one the value with its streak and, if wanted, a
 * bar chart. Whether the target is met changes only the background, and the presence of a press
 * handler decides whether a chevron appears.
 */
import { View } from 'react-native';

import type { TargetLine } from '@/data/habit-targets/useTrendLinesForMetric';
import { numberWithComma, type ValueComponent } from '@/data/habit-targets/valueComponents';
import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title1 } from '@/design-system/typography/Title1';

import { StreakIndicator } from './StreakIndicator';
import { type DatesAndValues, TrendsHomeBarChart } from './TrendsHomeBarChart';

interface DashboardTargetCardPresentationProps {
  id: string;
  isTargetMet: boolean;
  /** The metric's colour. */
  tint: string;
  metricName: string;
  goalDescription: string;
  streakValue: number;
  /**
   * Units serve as React keys, with a missing unit counting as the empty string. Each unit may
   * therefore occur once, and at most one part may have none.
   */
  valueComponents: ValueComponent[];
  metricHistory: DatesAndValues;
  chartTrendLines?: TargetLine[];
  /**
   * When false, the chart is left out but its box stays, so the layout of the row is the same with
   * and without history.
   */
  shouldShowHistory: boolean;
  shouldInvertHighlight: boolean;
  /**
   * Without it the chevron disappears and the goal text gets a right margin in its place.
   */
  onPress?: () => void;
}

/** One habit: its value, its goal, its streak and its week. */
export function DashboardTargetCardPresentation({
  id,
  isTargetMet,
  tint,
  metricName,
  goalDescription,
  streakValue,
  valueComponents,
  metricHistory,
  chartTrendLines,
  shouldShowHistory,
  shouldInvertHighlight,
  onPress,
}: DashboardTargetCardPresentationProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { lightCardShadow, lightCardSurface } = createTodayCardStyles(theme);
  // Order matters in the style list: the background for a met target comes last, so it replaces
  // the one the light surface may set. Glass and its border are used in the dark theme only.
  return (
    <PressableCard
      cardId={id}
      defaultMargin
      glass={theme.dark}
      glassBorder={theme.dark}
      onPress={onPress}
      style={[styles.card, lightCardShadow, lightCardSurface, isTargetMet && styles.met]}>
      <View style={styles.row}>
        <Callout color={tint}>{metricName}</Callout>
        <View style={[styles.goal, !onPress && styles.withoutChevron]}>
          <Footnote color="secondary">Goal: {goalDescription}</Footnote>
          {onPress && <ChevronIcon color="secondary" />}
        </View>
      </View>
      <View style={[styles.row, styles.content]}>
        <View style={styles.value}>
          {valueComponents.map(({ value, unit }) => (
            <Title1 key={unit ?? ''}>
              {numberWithComma(value)}
              {unit && <Headline color="tertiary"> {unit}</Headline>}
            </Title1>
          ))}
          <StreakIndicator streakValue={streakValue} />
        </View>
        <View style={styles.chart}>
          {shouldShowHistory && (
            <TrendsHomeBarChart
              chartTint={tint}
              datesAndValues={metricHistory}
              shouldInvertHighlight={shouldInvertHighlight}
              trendLines={chartTrendLines}
            />
          )}
        </View>
      </View>
    </PressableCard>
  );
}

/**
 * The background of a met card is made by appending an opacity suffix to a colour string, which
 * works only while those colours are plain six-digit hex values. The card's right padding is small
 * so that the chevron can sit near the edge; the lower row, and the goal when it has no chevron,
 * add a medium margin and so end at the same inset. The value may shrink, which leaves the chart
 * its quarter of the width when numbers are long.
 */
const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors, dark, spacing }) => ({
  card: { paddingLeft: spacing.l, paddingRight: spacing.s, paddingVertical: spacing.m },
  met: {
    backgroundColor: dark
      ? dangerouslyUsePaletteColors.green[700] + HexOpacity.percent50
      : colors.background.positive + HexOpacity.percent70,
  },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  goal: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  withoutChevron: { marginRight: spacing.m },
  content: { marginRight: spacing.m, marginTop: spacing.s },
  value: { alignItems: 'baseline', flexDirection: 'row', flexShrink: 1, gap: spacing.s },
  chart: { width: '25%' },
}));
