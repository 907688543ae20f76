/*
 * Puts the first prompt of the queue on view as a single row, and mounts the sensor prompts that
 * feed the same store. PromptOnView decides whether that prompt may be seen now, and BannerRow
 * draws it and reports its coming and going. An ordinary prompt needs only a focused screen, while
 * a counted promotion must first get its turn in the modal queue.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { type BannerPrompt, closePrompt, usePromptBannerStore } from '@/data/prompts/promptBanners';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useModalQueue } from '@/navigation/core/useModalQueue';

import { SensorPrompts } from './SensorPrompts';

function BannerRow({ prompt }: { prompt: BannerPrompt }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { backgroundColor = theme.colors.background.positive, message } = prompt;
  useEffect(() => {
    posthogCapture(`PromptBanner - Render: ${message}`);
    // The cleanup also runs when the message changes, so a new text is reported as an unmount of
    // the old one and a render of the new.
    return () => posthogCapture(`PromptBanner - Unmount: ${message}`);
  }, [message]);
  return (
    <View style={[styles.row, { backgroundColor }]}>
      <OpacityButton
        buttonId={prompt.buttonId ?? 'promptBanner.button'}
        containerStyle={styles.button}
        onPress={prompt.onPress}>
        <Callout adjustsFontSizeToFit allowFontScaling={false} numberOfLines={2} style={styles.text}>
          {message}
        </Callout>
      </OpacityButton>
      <CloseButton
        buttonId={prompt.closeButtonId ?? 'promptBanner.close'}
        onPress={() => closePrompt(prompt)}
        useCircleVariation
      />
    </View>
  );
}

/** A promotion waits for its turn. Once it has been on view, it comes back with Today. */
function PromptOnView({ prompt }: { prompt: BannerPrompt }) {
  const isFocused = useIsFocused();
  const [wasShown, setWasShown] = useState(false);
  const { countedPromo = false, onShow } = prompt;
  // A turn is asked for only until the first showing. From then on wasShown alone keeps the
  // promotion on view whenever the screen has focus.
  const turn = useModalQueue(countedPromo && isFocused && !wasShown, undefined, { countedPromo });
  const isShown = isFocused && (!countedPromo || wasShown || turn.isVisible);
  useEffect(() => {
    // Setting wasShown runs this effect again, and the guard then stops it, so onShow is called
    // once a mount.
    if (!isShown || wasShown) return;
    setWasShown(true);
    onShow?.();
  }, [isShown, onShow, wasShown]);
  return isShown && <BannerRow prompt={prompt} />;
}

/** What the app would like the member to do, one thing at a time. */
export function PromptBanner() {
  // An empty queue leaves this undefined and no banner is drawn. The id serves as key below, so
  // the next prompt starts with a fresh wasShown.
  const [first] = usePromptBannerStore(({ queue }) => queue);
  const isDrawn = useIsDrawn();
  return (
    <>
      {isDrawn && <SensorPrompts />}
      {first && <PromptOnView key={first.id} prompt={first} />}
    </>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 50,
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.m,
  },
  button: { flex: 1 },
  text: { fontSize: 14, lineHeight: 18 },
}));
