/*
 * Lists the rewards of a challenge, tells the member where they stand, and offers the promo code
 * once the reward is earned. A reward counts as earned when the challenge is over and its goal is
 * met, so a goal reached early does not reveal the code yet. The explaining text and status badge
 * hang on the last reward card, and the code gets a card of its own with a copy action.
 */
import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { Challenge } from '@/data/challenges/Challenge';
import type { ChallengeProgress } from '@/data/challenges/challengeProgress';
import { toPercent } from '@/data/challenges/challengeTexts';
import { trackChallengeEvent } from '@/data/challenges/trackChallengeEvent';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';
import { successHaptic } from '@/lib/haptics';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { countOf, plural } from '@/lib/plural';

interface RewardSectionProps {
  challenge: Challenge;
  progress: ChallengeProgress;
  isOver: boolean;
}

/**
 * Takes the finished cases first, met and then missed, so the last two returns speak to a member
 * who can still earn the reward.
 */
function getMessage({ challenge, isOver, progress }: RewardSectionProps): string {
  const { daysRequired, promoCode } = challenge;
  const { isGoalMet, requiredRate } = progress;
  if (isOver && isGoalMet) {
    const earned = 'Congratulations! You met the goal and earned your reward.';
    // An earned reward may have no code yet. The text then promises it for later, in step with the
    // CODE_TO_COME badge.
    return promoCode
      ? `${earned} Use the code below to redeem it. This code has also been emailed to you.`
      : `${earned} Your coupon code will be available soon.`;
  }
  if (isOver) {
    // A null daysRequired leaves no number to quote, so the sentence falls back to the plain word
    // "goal".
    const goal = daysRequired === null ? 'goal' : `${daysRequired} day requirement`;
    return `You didn't meet the ${goal} this time. Keep going – you can do it next challenge!`;
  }
  // Without a required rate the sentence would have no percentage to give, so a general one takes
  // its place.
  if (requiredRate === null) return 'Meet the daily requirements to earn these rewards.';
  return `Meet the daily requirements on ${countOf(daysRequired ?? 0, 'day')} (${toPercent(requiredRate)} adherence) to earn these rewards.`;
}

/**
 * Being const, the fields keep their literal types, so icon and colour names are checked where the
 * badge passes them on.
 */
const NOT_ELIGIBLE = { label: 'Not eligible', icon: 'close-circle-outline', color: 'tertiary' } as const;
const CODE_TO_COME = {
  label: 'Eligible — code coming soon',
  icon: 'clock-outline',
  color: 'accent',
} as const;

/**
 * Icon and text take their colours from different sets of names: the accent is "accentTint" for
 * the icon and "accent" for the text, while "tertiary" fits both.
 */
function IncentiveStatusBadge({ label, icon, color }: typeof CODE_TO_COME | typeof NOT_ELIGIBLE) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <TideraCommunityIcon color={color === 'accent' ? 'accentTint' : color} name={icon} size={16} />
      <FootnoteStrong color={color}>{label}</FootnoteStrong>
    </View>
  );
}

/**
 * In milliseconds: the check mark and "Copied!" stay for 2 seconds before the button offers to
 * copy again.
 */
const COPIED_FOR_MS = 2000;

function PromoCode({ challengeId, code }: { challengeId: string; code: string }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [isCopied, setIsCopied] = useState(false);
  const reset = useTimeout();
  async function copy() {
    try {
      // Awaited before anything reports success. If the clipboard refuses, the catch shows an
      // error and returns, so there is no check mark, haptic or tracked event for a copy that did
      // not happen.
      await setStringAsync(code);
    } catch {
      return Toast.show({ type: 'error', text1: 'The code could not be copied.' });
    }
    setIsCopied(true);
    reset.set({ callback: () => setIsCopied(false), delay: COPIED_FOR_MS });
    successHaptic();
    Toast.show({ text1: 'Promo code copied!', text2: 'Paste it at checkout' });
    trackChallengeEvent('Promo Code Copied', { challengeId, promoCode: code });
  }
  return (
    <Card glass={theme.dark} style={[createProgramCardStyles(theme).card, styles.card]}>
      <Footnote color="secondary">Your promo code</Footnote>
      <PressableWithHighlight
        accessibilityLabel={`Copy the promo code ${code}`}
        onPress={() => void copy()}
        pressableId="ChallengeDetails.copyPromoCode"
        style={styles.code}>
        <View style={[styles.row, styles.codeRow]}>
          <Title3 style={styles.text}>{code}</Title3>
          <TideraCommunityIcon color="interactiveTint" name={isCopied ? 'check' : 'content-copy'} size={18} />
          <FootnoteStrong color="interactive">{isCopied ? 'Copied!' : 'Copy'}</FootnoteStrong>
        </View>
      </PressableWithHighlight>
    </Card>
  );
}

/** What the member can earn, and the code for it once they have. */
export function RewardSection(props: RewardSectionProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { challenge, isOver, progress } = props;
  const { challengeId, incentives, promoCode } = challenge;
  // Both halves are needed: isGoalMet can already be true while days remain, and those days still
  // belong to the running challenge.
  const isEarned = isOver && progress.isGoalMet;
  // Stays falsy until the reward is earned, so a promoCode that is already present in the
  // challenge is not shown early.
  const code = isEarned && promoCode;
  // A code is enough to keep the section, even with no rewards listed. In that case there is no
  // card to carry the message, and the heading is followed by the code alone.
  if (!incentives.length && !code) return null;
  // The message and badge apply to all rewards together, so they appear once, in the last card. At
  // most one badge shows: one needs the reward to be missed, the other to be earned without a
  // code. The reward text is the React key and has to be unique in the list.
  return (
    <View style={styles.section}>
      <Headline accessibilityRole="header">{plural(incentives.length, 'Reward')}</Headline>
      {incentives.map((incentive, index) => (
        <Card glass={theme.dark} key={incentive} style={[createProgramCardStyles(theme).card, styles.card]}>
          <View style={styles.row}>
            <TideraCommunityIcon color="accentTint" name={isEarned ? 'gift' : 'gift-outline'} />
            <Body style={styles.text}>{incentive}</Body>
          </View>
          {index === incentives.length - 1 && (
            <>
              <Footnote color="secondary">{getMessage(props)}</Footnote>
              {isOver && !isEarned && <IncentiveStatusBadge {...NOT_ELIGIBLE} />}
              {isEarned && !code && <IncentiveStatusBadge {...CODE_TO_COME} />}
            </>
          )}
        </Card>
      ))}
      {code && <PromoCode challengeId={challengeId} code={code} />}
    </View>
  );
}

/**
 * The hidden overflow of code clips whatever is drawn inside the button, such as the press
 * highlight, to its rounded corners.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  section: { gap: spacing.s },
  card: { gap: spacing.sm, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
  code: { backgroundColor: colors.background.positive, borderRadius: borderRadii.md, overflow: 'hidden' },
  codeRow: { minHeight: 48, paddingHorizontal: spacing.sm },
}));
