import { setStringAsync } from 'expo-clipboard';
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { Challenge } from '@/data/challenges/Challenge';
import type { ChallengeProgress } from '@/data/challenges/challengeProgress';
import { toPercent } from '@/data/challenges/challengeTexts';
import { trackChallengeEvent } from '@/data/challenges/trackChallengeEvent';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { successHaptic } from '@/lib/haptics';

interface RewardSectionProps {
  challenge: Challenge;
  progress: ChallengeProgress;
  isOver: boolean;
}

function getMessage({ challenge, isOver, progress }: RewardSectionProps): string {
  const { daysRequired, promoCode } = challenge;
  const { isGoalMet, requiredRate } = progress;
  if (isOver && isGoalMet) {
    const earned = 'Congratulations! You met the goal and earned your reward.';
    return promoCode
      ? `${earned} Use the code below to redeem it. This code has also been emailed to you.`
      : `${earned} Your coupon code will be available soon.`;
  }
  if (isOver) {
    const goal = daysRequired === null ? 'goal' : `${daysRequired} day requirement`;
    return `You didn't meet the ${goal} this time. Keep going – you can do it next challenge!`;
  }
  if (requiredRate === null) return 'Meet the daily requirements to earn these rewards.';
  return `Meet the daily requirements on ${daysRequired} days (${toPercent(requiredRate)} adherence) to earn these rewards.`;
}

/** What the member can earn, and the code for it once they have. */
export function RewardSection(props: RewardSectionProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { challenge, isOver, progress } = props;
  const { challengeId, incentives, promoCode } = challenge;
  if (!incentives.length) return null;
  const isEarned = isOver && progress.isGoalMet;
  const copy = async (code: string) => {
    await setStringAsync(code);
    successHaptic();
    Toast.show({ text1: 'Promo code copied!', text2: 'Paste it at checkout' });
    trackChallengeEvent('Promo Code Copied', { challengeId, promoCode: code });
  };
  return (
    <View style={styles.section}>
      <Headline accessibilityRole="header">{incentives.length === 1 ? 'Reward' : 'Rewards'}</Headline>
      <Card style={[createProgramCardStyles(theme).card, styles.card]}>
        {incentives.map((incentive) => (
          <View key={incentive} style={styles.row}>
            <TideraCommunityIcon color="accentTint" name={isEarned ? 'gift' : 'gift-outline'} />
            <Body style={styles.text}>{incentive}</Body>
          </View>
        ))}
        <Footnote color="secondary">{getMessage(props)}</Footnote>
        {isEarned && promoCode && (
          <TideraButton
            accessibilityLabel={`Copy the promo code ${promoCode}`}
            buttonId="ChallengeDetails.copyPromoCode"
            onPress={() => void copy(promoCode)}
            renderRightComponent={(looks) => <TideraCommunityIcon name="content-copy" size={18} {...looks} />}
            size="medium"
            title={promoCode}
            type="tinted"
          />
        )}
      </Card>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.s },
  card: { gap: spacing.sm, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
}));
