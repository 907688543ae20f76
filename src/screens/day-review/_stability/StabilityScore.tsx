/*
 * Renders the glucose section of a day review, either as a pressable score card or as a prompt
 * about a missing sensor. The section turns the date into an age in days and a missing score into
 * 0, and hands these to one of two private views. The card keeps the open state of the modal and
 * passes it the same score and day, so that the short text on the card and the long text in the
 * modal come from the same evaluation.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { memo, useState } from 'react';
import { View } from 'react-native';

import { IN_APP_SUBSCRIPTION_URL } from '@/constants/environment';
import { useOpenExternalCheckout } from '@/data/sensor-orders/useOpenExternalCheckout';
import { useMemberGlucoseStatusValues } from '@/data/sensors/useMemberGlucoseStatus';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title2 } from '@/design-system/typography/Title2';
import { XXLTitle } from '@/design-system/typography/XXLTitle';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { CallToAction } from '../_components/CallToAction';
import { DayReviewSection } from '../_components/DayReviewSection';
import { getStabilityScoreEvaluation } from './getStabilityScoreEvaluation';
import { StabilityScoreModal } from './StabilityScoreModal';

interface StabilityScoreProps {
  /** "yyyy-MM-dd" */
  date: string;
  /** Null for a day without one. */
  stabilityScore: number | null;
}

/** How gently the day's glucose moved. */
export const StabilityScore = memo(function StabilityScore({ date, stabilityScore }: StabilityScoreProps) {
  // Active glucose or a score is enough for the card. With active glucose and a null score the
  // card gets 0, which it shows as a dash. Without active glucose, null and 0 are both falsy and
  // lead to the sensor prompt.
  const { hasActiveGlucose } = useMemberGlucoseStatusValues();
  // Counts calendar days, not spans of 24 hours. If today is 2026-03-10, then 2026-03-09 gives 1,
  // which is recent but not today, and 2026-03-08 gives 2, which is neither.
  const age = differenceInCalendarDays(parseDate(useTodaysDateStr()), parseDate(date));
  return (
    <DayReviewSection title="Glucose">
      {hasActiveGlucose || stabilityScore ? (
        <ScoreCard isToday={age === 0} score={stabilityScore ?? 0} />
      ) : (
        <NoSensor isRecent={age < 2} />
      )}
    </DayReviewSection>
  );
});

/**
 * A score of 0 stands for none: the large figure becomes a dash, and the evaluation falls back to
 * its text for a day without a score.
 */
function ScoreCard({ isToday, score }: { isToday: boolean; score: number }) {
  const styles = createStyles(useTheme());
  // The modal is rendered along with the card from the start, and this flag alone shows or hides
  // it.
  const [isOpen, setIsOpen] = useState(false);
  // Opening is recorded on each press; closing is not.
  const open = () => {
    posthogCapture('Day Review - Stability Score - modal opened');
    setIsOpen(true);
  };
  return (
    <>
      <RaisedCard
        accessibilityHint="Explains your score"
        cardId="dayReview.stability.description"
        onPress={open}
        style={styles.card}>
        <View style={styles.score}>
          <XXLTitle maxFontSizeMultiplier={1.1}>{score || '–'}</XXLTitle>
          <Footnote color="tertiary" maxFontSizeMultiplier={1.1}>
            Stability Score
          </Footnote>
        </View>
        <View style={styles.evaluation}>
          <Callout maxFontSizeMultiplier={1.1} numberOfLines={4}>
            {getStabilityScoreEvaluation({ score, isToday }).description}
          </Callout>
          <View style={styles.more}>
            <Footnote color="interactive" maxFontSizeMultiplier={1.1}>
              More here
            </Footnote>
            <ChevronIcon color="interactiveTint" size="small" />
          </View>
        </View>
      </RaisedCard>
      <StabilityScoreModal
        closeModal={() => setIsOpen(false)}
        isToday={isToday}
        modalVisible={isOpen}
        score={score}
      />
    </>
  );
}

/** `isRecent`: today or yesterday, for which a sensor would still have been of use. */
function NoSensor({ isRecent }: { isRecent: boolean }) {
  const styles = createStyles(useTheme());
  // Called for older days too, though they get no button, because a hook may not depend on
  // isRecent.
  const { openExternalCheckout } = useOpenExternalCheckout();
  // The press is recorded before the checkout is asked for, so it counts even if the checkout does
  // not open.
  const order = () => {
    posthogCapture('Day Review - Stability Score - Order CGM');
    void openExternalCheckout(IN_APP_SUBSCRIPTION_URL);
  };
  return (
    <View style={styles.noSensor}>
      <TideraCommunityIcon color="tertiary" name="access-point" size={48} />
      <Title2 maxFontSizeMultiplier={1.1} style={styles.centred}>
        {isRecent ? 'Unlock powerful daily insights' : 'No stability score'}
      </Title2>
      <Callout color="secondary" maxFontSizeMultiplier={1.1} style={styles.centred}>
        {isRecent
          ? 'Get a Stelo glucose biosensor to see your daily stability score.'
          : 'A Stelo glucose biosensor is required to see your daily stability score.'}
      </Callout>
      {isRecent && <CallToAction buttonId="dayReview.buySensor" label="Get Stelo" onPress={order} />}
    </View>
  );
}

/**
 * The figure and the text share the card's free width 3 to 4, so the figure gets three sevenths of
 * what padding and gap leave.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: {
    alignItems: 'center',
    borderRadius: borderRadii.lg,
    flexDirection: 'row',
    gap: spacing.m,
    marginHorizontal: spacing.m,
    padding: spacing.m,
  },
  score: { flex: 3 },
  evaluation: { flex: 4, gap: spacing.s },
  more: { alignItems: 'center', flexDirection: 'row' },
  noSensor: { alignItems: 'center', gap: spacing.s, paddingHorizontal: spacing.xl },
  centred: { textAlign: 'center' },
}));
