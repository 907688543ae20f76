/*
 * Shows the explanation that belongs to the current step of the introduction and fades from one
 * text to the next.
 */
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

/**
 * Step 4 has no entry, so its lookup gives undefined and the headline stays empty while the block
 * keeps its minimum height. The type does not reveal this, because a numeric record promises a
 * string for any number.
 */
const TEXTS: Readonly<Record<number, string>> = {
  0: 'For goals you want to increase, your loop starts empty. As you log more, it fills up. Aim to close your loop to win the day! Try it now:',
  1: 'For things you want to limit, your loop starts closed—think of it as a daily budget.',
  2: 'Use up to your limit and the loop stays closed.',
  3: 'Go over your limit and the loop opens.',
  5: "Try it yourself! \n\nAdjust your habit's amount. Watch how the loop unfurls as you approach and exceed your daily limit.",
  6: "Perfect! \n\nYou'll see your habit loops throughout the app. Keep closing those loops to build lasting healthy habits!",
};

export function StepContent({ step }: { step: number }) {
  const styles = createStyles(useTheme());
  // The key makes each step a new view. Without it React would only swap the text, and neither
  // fade would play.
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} key={step} style={styles.content}>
      <Headline allowFontScaling={false} style={styles.text}>
        {TEXTS[step]}
      </Headline>
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  content: { minHeight: 80, paddingHorizontal: spacing.l },
  text: { color: colors.text.primary + HexOpacity.percent87, lineHeight: 24, textAlign: 'center' },
}));
