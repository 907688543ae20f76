/*
 * Renders a button that sums up the newest trend and switches its display on the chart. The
 * component keeps no state: the parent says whether the trend is displayed and reacts to the
 * press. Metrics that cannot have a trend get no button, while those that merely have none now get
 * a disabled one with a plain message.
 */
import { canHaveTrend } from '@/components/trends/metricCatalogue';
import { writeMetricValue } from '@/components/trends/metricValues';
import type { TrendMetric } from '@/data/gql/enums';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import { getTrendAvgForDuration, type Trend } from './calculateTrend';

interface TrendDetailSummaryProps {
  /**
   * Null when no trend was found; the button then cannot be pressed.
   */
  trend: Trend | null;
  metric: TrendMetric;
  unit: string | null;
  duration: TrendsDuration;
  isTrendDisplayed: boolean;
  /** Shows the trend on the chart, or hides it. */
  onPress: () => void;
}

/** Names the newest trend: "5 days avg of 105 mg/dL". */
export function TrendDetailSummary({
  duration,
  isTrendDisplayed,
  metric,
  onPress,
  trend,
  unit,
}: TrendDetailSummaryProps) {
  const styles = createStyles(useTheme());
  if (!canHaveTrend(metric)) return null;
  // The level is the second of the trend's two means, the one that the arrow compares with the
  // first.
  const level = trend && writeMetricValue({ metric, value: trend.stats.mean2, unit });
  // Accent marks a trend that is on the chart. A hidden trend and a missing one both look
  // secondary.
  const color = trend && isTrendDisplayed ? 'accent' : 'secondary';
  // Going from a mean of 110 to one of 105 gives the arrow down and a text ending in "of 105
  // mg/dL". The arrow tells direction only, not whether the change is good. The selected state
  // follows the same condition as the accent colour, so screen readers learn what the eye sees.
  return (
    <OpacityButton
      accessibilityState={{ selected: !!trend && isTrendDisplayed }}
      buttonId="trendDetailSummaryButton"
      disabled={!trend}
      onPress={onPress}
      style={[styles.button, trend && isTrendDisplayed && styles.displayed]}>
      {trend && (
        <TideraIcon
          color={color === 'accent' ? 'accentTint' : 'secondary'}
          name={trend.stats.mean1 < trend.stats.mean2 ? 'trending-up' : 'trending-down'}
        />
      )}
      <Callout color={color} style={styles.text}>
        {trend ? `${getTrendAvgForDuration(trend, duration)} of ${level}` : 'No trend observed'}
      </Callout>
    </OpacityButton>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  button: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.lg,
    flexDirection: 'row',
    gap: spacing.sm,
    marginBottom: spacing.ml,
    marginHorizontal: spacing.l,
    minHeight: 48,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  text: { flexShrink: 1 },
  displayed: { backgroundColor: colors.background.accent },
}));
