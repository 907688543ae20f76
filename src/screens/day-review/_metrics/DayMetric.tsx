/*
 * Shows one metric of the day as a card that can be pressed, and explains it in a sheet. The
 * record brings the name, the finished text of the value and the history; the name leads to the
 * label, icon and texts. Pressing reports the event and sets the state that makes the sheet
 * visible, and closing the sheet resets it. The chart is drawn only on the active card.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { Title1 } from '@/design-system/typography/Title1';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { MetricExplanationSheet } from '../_components/MetricExplanationSheet';
import { DayMetricChart } from './DayMetricChart';
import type { DayMetricRecord } from './dayReviewMetrics';
import { getRecommendation, METRIC_DESCRIPTIONS } from './metricDescriptions';

interface DayMetricProps {
  /**
   * Its value is text ready to print, with the unit where there is one; the numbers for the chart
   * are in its history.
   */
  dayMetric: DayMetricRecord;
  /** It stands in the middle, and so draws its chart. */
  isActiveItem: boolean;
}

/** One number of the day over its last days. It opens what the number means. */
export function DayMetric({ dayMetric, isActiveItem }: DayMetricProps) {
  const { history, name, value } = dayMetric;
  const styles = createStyles(useTheme());
  const [isOpen, setIsOpen] = useState(false);
  // The name is the key here, so a new metric needs an entry in this table before it can have a
  // card.
  const { description, icon, idealValue, label } = METRIC_DESCRIPTIONS[name];
  // React calls Math.random itself, once, when the card mounts. The number then stays, and the
  // advice does not change when the sheet opens or the card renders again, as it could if the
  // number were drawn during each render.
  const [chance] = useState(Math.random);
  const open = () => {
    posthogCapture('Day Review - Metric - modal opened', { metric: name });
    setIsOpen(true);
  };
  // The sheet is a sibling of the card, not its child, and is rendered while closed too, with
  // isVisible false.
  return (
    <>
      <RaisedCard
        accessibilityHint="Explains this number"
        cardId={`dayReview.metric_${name}`}
        containerStyle={styles.press}
        onPress={open}
        style={styles.card}>
        <View style={styles.heading}>
          <TideraCommunityIcon color="tertiary" name={icon} size={20} />
          <Footnote color="tertiary" maxFontSizeMultiplier={1.1}>
            {label}
          </Footnote>
        </View>
        <LargeTitle maxFontSizeMultiplier={1.1}>{value}</LargeTitle>
        {isActiveItem && <DayMetricChart history={history} name={name} />}
      </RaisedCard>
      <MetricExplanationSheet
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        title={<Title1 accessibilityRole="header">{label}</Title1>}>
        <Body>{description}</Body>
        <Headline accessibilityRole="header">Ideal value</Headline>
        <Body>{idealValue}</Body>
        <Headline accessibilityRole="header">What you can do to improve</Headline>
        <Body>{getRecommendation(dayMetric, chance)}</Body>
      </MetricExplanationSheet>
    </>
  );
}

/**
 * Both the outer container and the card have flex 1, which lets the chart, itself flexible, take
 * the height that heading and value leave.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  press: { flex: 1 },
  card: { borderRadius: borderRadii.lg, flex: 1, padding: spacing.m },
  heading: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
}));
