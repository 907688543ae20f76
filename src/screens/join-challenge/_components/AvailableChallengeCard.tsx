import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ChallengeBadge } from '@/components/challenges/ChallengeBadge';
import { ChallengeTag } from '@/components/challenges/ChallengeTag';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { countDays } from '@/data/challenges/challengeProgress';
import { formatChallengeDateRange, formatChallengeStartText } from '@/data/challenges/challengeTexts';
import type { AvailableChallenge } from '@/data/challenges/useChallenges';
import { IneligibleReason } from '@/data/gql/enums';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Subhead } from '@/design-system/typography/Subhead';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

interface LinesProps {
  title: string;
  icon: ComponentProps<typeof TideraCommunityIcon>['name'];
  lines: readonly string[];
}

function Lines({ title, icon, lines }: LinesProps) {
  const styles = createStyles(useTheme());
  if (!lines.length) return null;
  return (
    <View style={styles.lines}>
      <Subhead color="tertiary">{title}</Subhead>
      {lines.map((line) => (
        <View key={line} style={styles.row}>
          <TideraCommunityIcon color="interactiveTint" name={icon} size={20} />
          <Body style={styles.text}>{line}</Body>
        </View>
      ))}
    </View>
  );
}

interface AvailableChallengeCardProps {
  offer: AvailableChallenge;
  isEnrolled: boolean;
  /** The member is just joining one. */
  isJoining: boolean;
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
  const { challengeId, challengeName, dailyRequirements, endDate, incentives, startDate, wasAbandoned } =
    challenge;
  const isOverlapping = ineligibleReason === IneligibleReason.OverlapsOtherChallenge;
  return (
    <Card style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.row}>
        <ChallengeBadge achieved={isMet} size={40} />
        <View style={styles.text}>
          <Headline>{challengeName}</Headline>
          <Footnote color="tertiary">
            {`${formatChallengeDateRange(startDate, endDate)} · ${countDays(startDate, endDate)} days`}
          </Footnote>
        </View>
      </View>
      <ChallengeTag label={formatChallengeStartText(startDate, today)} role="accent" />
      <Lines icon="check-circle-outline" lines={dailyRequirements} title="Daily Requirements" />
      <Lines icon="gift-outline" lines={incentives} title="Rewards" />
      {isEnrolled ? (
        <>
          <Body color="accent">You're enrolled in this challenge</Body>
          <TideraButton
            buttonId={`seeDetails.${challengeId}`}
            onPress={onSeeDetails}
            size="medium"
            title="See details"
            type="tinted"
          />
        </>
      ) : (
        <>
          {isOverlapping && (
            <Body color="warning">You're already enrolled in a challenge that overlaps with this one.</Body>
          )}
          {!isOverlapping && !!requirement && (
            <View style={styles.lines}>
              <Subhead color="tertiary">Join Requirements</Subhead>
              <Body>{requirement}</Body>
              <ChallengeTag label={isMet ? 'Met' : 'Not Met'} role={isMet ? 'interactive' : 'warning'} />
            </View>
          )}
          <TideraButton
            buttonId={`joinChallenge.${challengeId}`}
            disabled={!isMet || !!ineligibleReason || isJoining}
            onPress={onJoin}
            size="medium"
            title={wasAbandoned ? 'Rejoin Challenge' : 'Join Challenge'}
          />
        </>
      )}
    </Card>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.m, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
  lines: { gap: spacing.s },
}));
