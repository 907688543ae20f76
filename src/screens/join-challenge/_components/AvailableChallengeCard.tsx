/*
 * Draws one challenge as a card: name, dates and start text, then optional blocks for daily
 * requirements, rewards and the join requirement, and at the end a block with a button. isEnrolled
 * chooses that last block, which leads to the details of a challenge the member is in and
 * otherwise offers to join. Presses go to the parent through onSeeDetails and onJoin. Line and
 * Block supply the rows with icons and the titled groups.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { ChallengeBadge } from '@/components/challenges/ChallengeBadge';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { calculateTotalDays } from '@/data/challenges/challengeProgress';
import { formatChallengeStartText } from '@/data/challenges/challengeTexts';
import type { AvailableChallenge } from '@/data/challenges/useChallenges';
import { IneligibleReason } from '@/data/gql/enums';
import { CapsuleTag } from '@/design-system/badges/CapsuleTag';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

/**
 * Taken from the icon component, so that Line accepts just the names which that component knows.
 */
type IconProps = ComponentProps<typeof TideraCommunityIcon>;

const formatDay = (date: string) => formatDate(parseDate(date), ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT);

/**
 * A given color reaches the icon through its style and the text through its color prop. Without
 * one the icon keeps interactiveTint.
 */
function Line({ icon, color, children }: { icon: IconProps['name']; color?: string; children: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <TideraCommunityIcon
        color="interactiveTint"
        name={icon}
        size={20}
        style={color ? { color } : undefined}
      />
      <Body color={color} style={styles.text}>
        {children}
      </Body>
    </View>
  );
}

/**
 * The accessibility label keeps the title as it was written, because some screen readers spell out
 * words in capitals letter by letter.
 */
function Block({ title, children }: { title: string; children: ReactNode }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.block}>
      <Caption1Strong accessibilityLabel={title} color="tertiary">
        {title.toUpperCase()}
      </Caption1Strong>
      {children}
    </View>
  );
}

interface AvailableChallengeCardProps {
  offer: AvailableChallenge;
  isEnrolled: boolean;
  /** The member is just joining one. */
  isJoining: boolean;
  /**
   * Called just from the button of a challenge that the member is not in, and not while that
   * button is disabled.
   */
  onJoin: () => void;
  onSeeDetails: () => void;
}

/** A challenge that the member can join, or is in. */
export function AvailableChallengeCard({
  offer: { challenge, ineligibleReason, isMet, requirement },
  isEnrolled,
  isJoining,
  onJoin,
  onSeeDetails,
}: AvailableChallengeCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const today = useTodaysDateStr();
  const { accent, interactive, warning } = theme.colors.text;
  // challengeId becomes part of both button ids, so that presses on different cards can be told
  // apart.
  const { challengeId, challengeName, dailyRequirements, endDate, incentives, startDate, wasAbandoned } =
    challenge;
  // An overlap hides the join requirements and puts a warning line above the button. The button is
  // disabled by this or another ineligible reason, by an unmet requirement, and while a join is
  // under way. An offer with isMet true and no reason can thus be pressed as long as isJoining is
  // false.
  const isOverlapping = ineligibleReason === IneligibleReason.OverlapsOtherChallenge;
  // An empty list drops its whole block, title included. The double negation of requirement turns
  // a missing or empty text into false, since React Native does not allow a bare string outside a
  // Text. Daily requirements and rewards are keyed by their own words, so the entries within one
  // list need to be distinct.
  return (
    <Card glass={theme.dark} style={[createProgramCardStyles(theme).card, styles.card]}>
      <Separated>
        <View style={styles.block}>
          <View style={styles.row}>
            <ChallengeBadge achieved={isMet} size={40} />
            <View style={styles.text}>
              <Headline>{challengeName}</Headline>
              <Footnote color="tertiary">
                {`${formatDay(startDate)} – ${formatDay(endDate)} · ${calculateTotalDays(startDate, endDate)} days`}
              </Footnote>
            </View>
          </View>
          <CapsuleTag color={accent} label={formatChallengeStartText(startDate, today)} style={styles.tag} />
        </View>
        {dailyRequirements.length > 0 && (
          <Block title="Daily Requirements">
            {dailyRequirements.map((line) => (
              <Line icon="check-circle-outline" key={line}>
                {line}
              </Line>
            ))}
          </Block>
        )}
        {incentives.length > 0 && (
          <Block title="Rewards">
            {incentives.map((line) => (
              <Line icon="gift-outline" key={line}>
                {line}
              </Line>
            ))}
          </Block>
        )}
        {!isEnrolled && !isOverlapping && !!requirement && (
          <Block title="Join Requirements">
            <Body>{requirement}</Body>
            <CapsuleTag
              color={isMet ? interactive : warning}
              label={isMet ? 'Met' : 'Not Met'}
              style={styles.tag}
            />
          </Block>
        )}
        {isEnrolled ? (
          <View style={styles.block}>
            <Line color={accent} icon="check-circle">
              You're enrolled in this challenge
            </Line>
            <TideraButton
              buttonId={`seeDetails.${challengeId}`}
              glass
              onPress={onSeeDetails}
              size="medium"
              title="See details"
              type="tinted"
            />
          </View>
        ) : (
          <View style={styles.block}>
            {isOverlapping && (
              <Line color={warning} icon="alert-circle-outline">
                You're already enrolled in a challenge that overlaps with this one.
              </Line>
            )}
            <TideraButton
              buttonId={`joinChallenge.${challengeId}`}
              disabled={!isMet || !!ineligibleReason || isJoining}
              glass
              onPress={onJoin}
              size="medium"
              title={wasAbandoned ? 'Rejoin Challenge' : 'Join Challenge'}
            />
          </View>
        )}
      </Separated>
    </Card>
  );
}

/**
 * In a row, text takes the width left beside the icon or badge, so long words wrap there instead
 * of running past the edge. The alignSelf of tag keeps a capsule as wide as its label, where a
 * column would otherwise stretch it.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { paddingHorizontal: spacing.m },
  block: { gap: spacing.s, paddingVertical: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
  tag: { alignSelf: 'flex-start' },
}));
