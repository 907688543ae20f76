/*
 * Sums up a day's energy as an average with its trend, a column for each part of the day and, if
 * there is one, an insight. The figures come ready in the summary and are only rounded and put
 * into words here. The chosen thumb is the one piece of state and lives with the insight. Opening
 * and rating the insight are reported to PostHog, along with figures that the card puts together.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { EnergyCheckInIcon } from '@/components/check-ins/checkInIcons';
import { SmileyCheckInResponseIcon } from '@/components/check-ins/SmileyCheckInResponseIcon';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ThumbsFeedback } from '@/design-system/inputs/ThumbsFeedback';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { formatNumber } from '@/lib/formatNumber';
import { countOf } from '@/lib/plural';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

import { EnergyCardContainer } from './EnergyCardContainer';
import type { PartOfDay } from './summariseEnergy';
import type { DayReviewEnergyData } from './useGetDayReviewEnergyData';

interface EnergyHeroCardProps {
  data: DayReviewEnergyData;
  /** "yyyy-MM-dd" */
  date: string;
}

/** The day's energy in one face, three times of day and one sentence. */
export function EnergyHeroCard({ data: { checkIns, summary }, date }: EnergyHeroCardProps) {
  const styles = createStyles(useTheme());
  const { keyInsight, overallAverage, partsOfDay, trend } = summary;
  const count = checkIns.length;
  // The face shows the nearest whole rating, so an average of 3.6 gets the face of 4. A trend that
  // is missing or 'same' shows nothing. The insight has its text as key, so a new sentence starts
  // afresh and does not inherit the thumb given to the old one.
  return (
    <EnergyCardContainer>
      <View style={styles.overall}>
        <SmileyCheckInResponseIcon rating={Math.round(overallAverage)} size={60} />
        <View>
          <View style={styles.average}>
            <LargeTitle allowFontScaling={false}>{formatNumber(overallAverage, 1, 1)}</LargeTitle>
            {trend && trend !== 'same' && <Trend isUp={trend === 'up'} />}
          </View>
          <Footnote color="tertiary" maxFontSizeMultiplier={1.1}>
            {countOf(count, 'check-in')}
          </Footnote>
        </View>
      </View>
      <View style={styles.parts}>
        {partsOfDay.map((part) => (
          <TimePeriodSection key={part.title} {...part} />
        ))}
      </View>
      {keyInsight && (
        <Insight
          event={{
            date,
            insight_length: keyInsight.length,
            overall_energy_average: overallAverage.toFixed(1),
            check_ins_count: count,
          }}
          key={keyInsight}
          text={keyInsight}
        />
      )}
    </EnergyCardContainer>
  );
}

/**
 * Knows only up and down, so the caller has to leave it out for an unchanged day. The
 * accessibility label names the direction, which the visible words leave to the arrow and the
 * colour.
 */
function Trend({ isUp }: { isUp: boolean }) {
  const styles = createStyles(useTheme());
  const color = isUp ? 'interactive' : 'negative';
  return (
    <View
      accessibilityLabel={`${isUp ? 'Higher' : 'Lower'} than the prior day`}
      accessible
      style={styles.trend}>
      <TideraIcon
        color={isUp ? 'interactiveTint' : 'negative'}
        name={isUp ? 'trending-up' : 'trending-down'}
        size={16}
      />
      <Footnote color={color} maxFontSizeMultiplier={1.1}>
        vs prior day
      </Footnote>
    </View>
  );
}

function TimePeriodSection({ title, average, range }: PartOfDay) {
  const styles = createStyles(useTheme());
  // A range wins over the average: [2, 4] gives two faces with a dash between them, an average of
  // 3.4 alone gives the face of 3, and without either the list is empty and "No data" appears. The
  // ratings also serve as keys, so the ends of a range have to differ.
  const ratings = range ?? (average === undefined ? [] : [Math.round(average)]);
  // Read out as one element, since the faces alone would not tell the numbers: a range of [2, 4]
  // becomes "2 to 4 of 5" after the title.
  return (
    <View
      accessibilityLabel={`${title}: ${ratings.length ? `${ratings.join(' to ')} of 5` : 'No data'}`}
      accessible
      style={styles.part}>
      <Footnote color="tertiary" maxFontSizeMultiplier={1.1}>
        {title}
      </Footnote>
      <View style={styles.faces}>
        {ratings.map((rating, index) => (
          <View key={rating} style={styles.faces}>
            {index > 0 && <Footnote color="tertiary">–</Footnote>}
            <SmileyCheckInResponseIcon rating={rating} size={28} />
          </View>
        ))}
        {!ratings.length && (
          <Footnote color="tertiary" maxFontSizeMultiplier={1.1}>
            No data
          </Footnote>
        )}
      </View>
    </View>
  );
}

/** The sentence, which the member can read in full and rate. */
function Insight({ event, text }: { event: Record<string, unknown>; text: string }) {
  const styles = createStyles(useTheme());
  // Undefined until a thumb is chosen, and lost when the component unmounts.
  const [thumb, setThumb] = useState<'up' | 'down'>();
  // The card cuts the sentence off after four lines, so a press opens the whole of it in an alert.
  const open = () => {
    posthogCapture('Check Ins - Energy Day Review Insight Pressed', event);
    alert('Energy Insight', text, [{ text: 'Got it' }]);
  };
  return (
    <View style={styles.insight}>
      <EnergyCheckInIcon size={24} />
      <OpacityButton activeOpacity={0.7} containerStyle={styles.sentence} hitSlop={8} onPress={open}>
        <Callout maxFontSizeMultiplier={1.1} numberOfLines={4}>
          {text}
        </Callout>
      </OpacityButton>
      <ThumbsFeedback
        downButtonId="energyInsight.thumbsDownButton"
        onThumbPress={(chosen) => {
          setThumb(chosen);
          // Sent for each choice, so a change of mind gives a second event. Unlike the event for
          // opening, which carries only the length of the sentence, this one holds its text, so
          // that the rating can be matched to it.
          posthogCapture('Check Ins - Energy Day Review Insight Feedback', {
            ...event,
            feedback_type: chosen,
            insight_text: text,
          });
          Toast.show({
            text1: 'Thank you!',
            text2: 'We appreciate your feedback to help us improve.',
            visibilityTime: 2000,
          });
        }}
        selectedThumb={thumb}
        upButtonId="energyInsight.thumbsUpButton"
        vertical
      />
    </View>
  );
}

/**
 * The least height of the faces row equals the size of a face, so a part without data is as high
 * as its neighbours. Equal flex gives the parts equal widths, and lets the sentence wrap between
 * its icon and the thumbs.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  overall: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  average: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  trend: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  parts: { flexDirection: 'row', gap: spacing.s },
  part: { flex: 1, gap: spacing.xs },
  faces: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs, minHeight: 28 },
  insight: {
    alignItems: 'center',
    borderTopColor: colors.divider,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingTop: spacing.sm,
  },
  sentence: { flex: 1 },
}));
