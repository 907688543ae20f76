/*
 * Shows what to do today in one of three forms: placeholders while busy, a retry link after a
 * failure, or the copy with a next step. The summary comes from useGLP1TodaySummary and is dropped
 * once isKeptOvernight says it is outdated; getTodayCopy then turns it, the treatment state and
 * the program week into the texts. That call is made without a summary too, so the card has copy
 * even when none is there. Taking the next step or opening the guide is left to the parent through
 * callbacks.
 */
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { GLP1ProgramProfile } from '@/data/glp1/GLP1ProgramProfile';
import { getGLP1ProgramWeek, getProgramStart } from '@/data/glp1/glp1ProgramWeek';
import { isKeptOvernight } from '@/data/glp1/isKeptOvernight';
import { type GLP1TodaySummaryData, useGLP1TodaySummary } from '@/data/glp1/useGLP1TodaySummary';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { Card } from '@/design-system/cards/Card';
import {
  TideraCommunityIcon,
  type TideraCommunityIconProps,
} from '@/design-system/icons/TideraCommunityIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Title3 } from '@/design-system/typography/Title3';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { getNextStepIcon, getTodayCopy } from './todayCopy';

interface GLP1TodaySummaryProps {
  profile?: GLP1ProgramProfile;
  activeProgram: ActiveProgram | null;
  isGuideAvailable: boolean;
  /** The member has just logged something that may change the summary. */
  isReevaluating: boolean;
  onGuidePress: () => void;
  /**
   * Gets the summary itself, not just its actionId, and is called only when an actionId is there.
   */
  onNextStepPress: (summary: GLP1TodaySummaryData) => void;
}

/** What matters today, and the next thing to do about it. */
export function GLP1TodaySummary({
  profile,
  activeProgram,
  isGuideAvailable,
  isReevaluating,
  onGuidePress,
  onNextStepPress,
}: GLP1TodaySummaryProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // isError alone doesn't lead to the retry link: a usable summary left from before is still
  // shown.
  const { summary: latest, isError, isFetching, refetch } = useGLP1TodaySummary();
  // What was said of yesterday isn't true of today.
  const summary = isKeptOvernight(latest, useTodaysDateStr()) ? undefined : latest;
  // A refetch in the background doesn't hide a summary that is still good: isFetching true with a
  // summary gives false. Fetching with none gives true, and so does reevaluating in either case,
  // as the old text may no longer hold after something was logged. 'UPDATING TODAY' therefore
  // appears only during a reevaluation, when a summary exists.
  const isBusy = isReevaluating || (isFetching && !summary);
  const week = getGLP1ProgramWeek(getProgramStart(profile, activeProgram));
  // Called in every state, with undefined for a missing or outdated summary; its insight is also
  // the message above the retry link. Without an actionId, nextStep is a plain tip with a
  // lightbulb and can't be pressed.
  const { headline, insight, nextStep } = getTodayCopy(summary, profile?.treatmentState ?? 'not_set', week);
  return (
    <Card style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.eyebrow}>
        <TideraCommunityIcon color="interactiveTint" name="creation" size={14} />
        <Eyebrow color="secondary">{isBusy && summary ? 'UPDATING TODAY' : 'TODAY WITH TIDERA'}</Eyebrow>
      </View>
      {isBusy ? (
        <Loading />
      ) : isError && !summary ? (
        <>
          <Callout color="secondary">{insight}</Callout>
          <Link
            buttonId="glp1TodaySummary.retry"
            icon="refresh"
            label="Try again"
            onPress={() => void refetch()}
          />
        </>
      ) : (
        <>
          <Title3 accessibilityRole="header">{headline}</Title3>
          {!!insight && <Callout color="secondary">{insight}</Callout>}
          {summary?.actionId ? (
            <PressableWithHighlight
              onPress={() => onNextStepPress(summary)}
              pressableId="glp1TodaySummary.nextStep"
              style={styles.pressableStep}>
              <View style={[styles.step, styles.action]}>
                <TideraCommunityIcon
                  color="interactiveTint"
                  name={getNextStepIcon(summary.actionId)}
                  size={20}
                />
                <Callout fontWeight="600" style={styles.stepText}>
                  {nextStep}
                </Callout>
                <TideraCommunityIcon color="tertiary" name="chevron-right" size={20} />
              </View>
            </PressableWithHighlight>
          ) : (
            <View style={styles.step}>
              <TideraCommunityIcon color="tertiary" name="lightbulb-outline" size={20} />
              <Callout style={styles.stepText}>{nextStep}</Callout>
            </View>
          )}
          {isGuideAvailable && (
            <Link
              buttonId="glp1TodaySummary.openGuide"
              icon="arrow-top-right"
              label="Ask Tidera Guide"
              onPress={onGuidePress}
            />
          )}
        </>
      )}
    </Card>
  );
}

interface LinkProps {
  buttonId: string;
  icon: TideraCommunityIconProps['name'];
  label: string;
  onPress: () => void;
}

/**
 * Serves both the retry and the guide link, which never show together, as they stand in different
 * branches.
 */
function Link({ buttonId, icon, label, onPress }: LinkProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      buttonId={buttonId}
      containerStyle={styles.linkPlace}
      onPress={onPress}
      style={styles.link}>
      <FootnoteStrong color="interactive">{label}</FootnoteStrong>
      <TideraCommunityIcon color="interactiveTint" name={icon} size={16} />
    </OpacityButton>
  );
}

/**
 * Stands in for the headline, the insight and the next step. The last block is 48 high like the
 * pressable step, so the card changes height less when the text arrives.
 */
const Loading = () => (
  <>
    <Skeleton height={22} radius={4} width="60%" />
    <Skeleton height={16} radius={4} />
    <Skeleton height={16} radius={4} width="82%" />
    <Skeleton height={48} radius={12} />
  </>
);

/**
 * action is laid over step and, being later in the array, raises the minimum height from 32 to 48.
 * overflow 'hidden' clips the press highlight to the rounded corners.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { gap: spacing.s, padding: spacing.m },
  eyebrow: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  step: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 32 },
  pressableStep: {
    backgroundColor: colors.background.positive,
    borderRadius: borderRadii.mdxl,
    marginTop: spacing.xs,
    overflow: 'hidden',
  },
  action: { minHeight: 48, paddingHorizontal: spacing.sm },
  stepText: { flex: 1 },
  linkPlace: { alignSelf: 'flex-start' },
  link: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs, minHeight: 28 },
}));
