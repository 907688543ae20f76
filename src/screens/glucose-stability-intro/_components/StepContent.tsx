/*
 * Shows the text of a step, with a picture above it on the first and last. The step is also the
 * key of the animated view, so each change mounts a new one and the old fades out while the new
 * fades in.
 */
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

import { StabilityPicture } from './StabilityPicture';

/**
 * The index is the step number. Inserting or moving a text also shifts which script
 * useDemonstration plays and where the slider appears.
 */
const TEXTS = [
  'Glucose stability is an essential component of metabolic health. This new metric helps to show how stable your glucose was each day.',
  "Here's how it works: \n As you accrue stable glucose time, the score will rise...",
  '...and when glucose spikes the score will drop.',
  "Don't worry about exercise spikes. They won't affect the score.",
  'Try adjusting the stability to see how it changes',
  'You can find it in My Data. Let us know what you think!',
];
/**
 * Six texts give 5. The screen derives its slider step and its Done button from this.
 */
export const LAST_STEP = TEXTS.length - 1;

/** What a step says. The first and the last have a picture in place of the line. */
export function StepContent({ step }: { step: number }) {
  const styles = createStyles(useTheme());
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} key={step} style={styles.content}>
      {step === 0 && <StabilityPicture shows="days" />}
      {step === LAST_STEP && <StabilityPicture shows="week" />}
      <Headline allowFontScaling={false} style={styles.text}>
        {TEXTS[step]}
      </Headline>
    </Animated.View>
  );
}

/**
 * The opacity is appended to the colour as text, which needs a hex colour without an alpha part of
 * its own.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  content: { marginHorizontal: 24 },
  text: { color: colors.text.primary + HexOpacity.percent87, marginHorizontal: 36, textAlign: 'center' },
}));
