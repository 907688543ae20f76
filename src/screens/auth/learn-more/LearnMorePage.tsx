/*
 * Lays out one picture page from its props and keeps no state. The words scroll while the button
 * stands outside the scroll view, so it stays in reach at the bottom however long the text or
 * large the font. What the button does is left to the caller.
 */
import type { ReactNode } from 'react';
import { type ImageRequireSource, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { FullScreenImageBackground } from '@/design-system/media/FullScreenImageBackground';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { Title3 } from '@/design-system/typography/Title3';

/**
 * Words, picture and button of one page; only the step and the children may be left out.
 */
interface LearnMorePageProps {
  picture: ImageRequireSource;
  /** Stands above the title: "Step 1". */
  step?: string;
  title: string;
  text: string;
  /**
   * Comes last in the column of texts, with the same gap as the others, and scrolls with them.
   */
  children?: ReactNode;
  /**
   * Names the button for TideraButton, so each page passes its own, such as "LearnMore1.next".
   */
  buttonId: string;
  buttonTitle: string;
  onPress: () => void;
}

/** One page for visitors: a few words over a picture, and a button. The picture is dark in both themes. */
export function LearnMorePage({
  picture,
  step,
  title,
  text,
  children,
  buttonId,
  buttonTitle,
  onPress,
}: LearnMorePageProps) {
  const styles = createStyles(useTheme());
  return (
    <FullScreenImageBackground darkenOpacity={0.5} localSource={picture}>
      <TideraScrollView
        contentContainerStyle={styles.content}
        makeContentContainerAtLeastSameHeightAsScrollView>
        <View style={styles.texts}>
          {step && <Title3 style={[styles.text, styles.step]}>{step}</Title3>}
          <LargeTitle accessibilityRole="header" style={styles.text}>
            {title}
          </LargeTitle>
          <Headline style={styles.text}>{text}</Headline>
          {children}
        </View>
      </TideraScrollView>
      <SafeAreaView edges={['bottom']} style={styles.button}>
        <TideraButton buttonId={buttonId} onPress={onPress} size="medium" title={buttonTitle} type="filled" />
      </SafeAreaView>
    </FullScreenImageBackground>
  );
}

/**
 * Centring from top to bottom works because the content container is made at least as high as the
 * scroll view; otherwise it would shrink to its texts and sit at the top. The step takes the
 * shared text style and is only faded. The button's bottom padding comes on top of the safe area's
 * inset.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  content: { alignItems: 'center', justifyContent: 'center' },
  texts: { gap: spacing.xxl, width: '80%' },
  text: { color: colors.white, textAlign: 'center' },
  step: { opacity: 0.7 },
  button: {
    paddingBottom: spacing.l,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingTop: spacing.m,
  },
}));
