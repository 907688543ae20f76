/*
 * Puts the first metrics of the day on one card: one wide tile above, the others side by side
 * below. Each tile shows label and value and, when pressed, takes the pager to the card of its
 * metric. The first tile also gets a small chart of the last days, provided enough of them have a
 * value.
 */
import { View } from 'react-native';

import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title2 } from '@/design-system/typography/Title2';

import type { DayMetricRecord } from './dayReviewMetrics';
import { GrowingBar } from './GrowingBar';
import { METRIC_DESCRIPTIONS } from './metricDescriptions';

/**
 * These name the place of a tile, not its metric, so an id stays the same when another metric
 * moves there. There are as many as the overview has tiles; a further tile would find no name.
 */
const IDS = ['firstMetric', 'secondMetric', 'thirdMetric'];
/**
 * The history can be longer than this; the small chart takes only its end.
 */
const DAYS = 7;
/** Fewer days make no picture. */
const FEWEST_DAYS = 3;

interface DayMetricOverviewProps {
  /** Three of them. */
  metrics: readonly DayMetricRecord[];
  /**
   * Expects an index among all cards of the pager, where the overview itself is 0.
   */
  goToIndex: (index: number) => void;
}

/** The first numbers of the day together. Each leads to its own card. */
export function DayMetricOverview({ metrics, goToIndex }: DayMetricOverviewProps) {
  const styles = createStyles(useTheme());
  // The overview stands before the cards of the metrics, which follow in the same order. The tile
  // at index 0 therefore leads to card 1, and the one at index 2 to card 3. If the order of the
  // cards changes in the section, this offset has to change with it.
  const [first, ...others] = metrics.map((metric, index) => (
    <Part
      hasChart={index === 0}
      id={`dayReview.metrics.${IDS[index]}`}
      key={metric.name}
      metric={metric}
      onPress={() => goToIndex(index + 1)}
    />
  ));
  return (
    <View style={styles.overview}>
      {first}
      <View style={styles.row}>{others}</View>
    </View>
  );
}

interface PartProps {
  id: string;
  metric: DayMetricRecord;
  hasChart: boolean;
  onPress: () => void;
}

/**
 * The texts and the chart both have flex 1 and share the width of the tile; where there is no
 * chart, the texts have it all.
 */
function Part({ id, metric: { history, name, value }, hasChart, onPress }: PartProps) {
  const styles = createStyles(useTheme());
  const { icon, label } = METRIC_DESCRIPTIONS[name];
  return (
    <RaisedCard cardId={id} containerStyle={styles.part} onPress={onPress} style={styles.tile}>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <TideraCommunityIcon color="tertiary" name={icon} size={20} />
          <Footnote color="tertiary" maxFontSizeMultiplier={1.1} numberOfLines={1}>
            {label}
          </Footnote>
        </View>
        <Title2 adjustsFontSizeToFit maxFontSizeMultiplier={1.1} numberOfLines={1}>
          {value}
        </Title2>
      </View>
      {hasChart && <DayMetricOverviewChart history={history} />}
    </RaisedCard>
  );
}

/**
 * It can come to nothing even for the first tile, whose texts then fill the space.
 */
function DayMetricOverviewChart({ history }: Pick<DayMetricRecord, 'history'>) {
  const styles = createStyles(useTheme());
  // A history shorter than this is taken whole.
  const days = history.slice(-DAYS);
  // Neither null nor 0 counts as a value. With 0, none, 5, 8 and none there are only two, and no
  // chart is drawn. Passing this check also means that there is something above 0 to divide by, as
  // long as values are not negative.
  if (days.filter(({ value }) => value).length < FEWEST_DAYS) return null;
  const highest = Math.max(...days.map(({ value }) => value ?? 0));
  // A day without a value gets a share of 0: no bar is seen, but its column stays, so the others
  // keep their places.
  return (
    <View style={styles.chart}>
      {days.map(({ date, value }) => (
        <GrowingBar key={date} share={(value ?? 0) / highest} style={styles.bar} />
      ))}
    </View>
  );
}

/**
 * The upper tile and the lower row both have flex 1 and so split the height evenly. The shares of
 * the bars refer to the chart, which has 80% of the height of its tile.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  overview: { flex: 1, gap: spacing.s },
  row: { flex: 1, flexDirection: 'row', gap: spacing.s },
  part: { flex: 1 },
  tile: {
    alignItems: 'center',
    borderRadius: borderRadii.lg,
    flex: 1,
    flexDirection: 'row',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  texts: { flex: 1, gap: spacing.xs },
  heading: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  chart: { alignItems: 'flex-end', flex: 1, flexDirection: 'row', gap: spacing.xs, height: '80%' },
  bar: {
    backgroundColor: colors.buttons.tinted.text + HexOpacity.percent60,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    flex: 1,
  },
}));
