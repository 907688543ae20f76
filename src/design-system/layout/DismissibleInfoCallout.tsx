/*
 * Shows a callout as long as a persisted boolean, true by default, says so. The close button sets
 * it to false under `persistenceKey`; the component then renders null and the box fades out.
 * Callers can follow both moments through `onShow` and `onDismiss`.
 */
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeOut, ReduceMotion } from 'react-native-reanimated';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

/**
 * Limits how far the system's font scaling enlarges the texts: 16 points become at most 19.2.
 */
const LARGEST_TEXT = 1.2;
/**
 * Reanimated keeps the removed box on screen this long. `ReduceMotion.Never` lets it fade even
 * where the system asks for less motion.
 */
const FADE_MS = 200;

interface DismissibleInfoCalloutProps {
  /** Under it the phone remembers that the member has closed it. */
  persistenceKey: string;
  title?: string;
  message: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Called after mounting if the callout is shown, and again only if it comes back after being
   * hidden.
   */
  onShow?: () => void;
  onDismiss?: () => void;
}

/** Explains something until the member closes it; from then on it stays away on every screen. */
export function DismissibleInfoCallout({
  persistenceKey,
  title,
  message,
  style,
  onShow,
  onDismiss,
}: DismissibleInfoCalloutProps) {
  const styles = createStyles(useTheme());
  const [isShown, setIsShown] = usePersistedBoolean(persistenceKey, true);
  // Keeps the newest callback out of the dependencies of the effect that calls it. A caller that
  // passes a new arrow function on each render would otherwise be told of a showing each time.
  const latestOnShow = useRef(onShow);
  // Layout effects run before the passive effects of the same commit, so the effect below already
  // finds the current callback.
  useLayoutEffect(() => {
    latestOnShow.current = onShow;
  }, [onShow]);
  useEffect(() => {
    if (isShown) latestOnShow.current?.();
  }, [isShown]);

  // Has to stay below the hooks, which must run in the same order on each render.
  if (!isShown) return null;
  return (
    <Animated.View
      exiting={FadeOut.duration(FADE_MS).reduceMotion(ReduceMotion.Never)}
      style={[styles.box, style]}>
      <View style={styles.texts}>
        {Boolean(title) && (
          <Headline color="tertiary" maxFontSizeMultiplier={LARGEST_TEXT}>
            {title}
          </Headline>
        )}
        {typeof message === 'string' ? (
          <Callout color="secondary" maxFontSizeMultiplier={LARGEST_TEXT}>
            {message}
          </Callout>
        ) : (
          message
        )}
      </View>
      <IconOpacityButton
        accessibilityLabel="Close"
        buttonId={`${persistenceKey}.closeButton`}
        iconProps={{ style: styles.close }}
        name="cancel"
        onPress={() => {
          onDismiss?.();
          setIsShown(false);
        }}
      />
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  box: {
    alignItems: 'flex-start',
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.lg,
    flexDirection: 'row',
    gap: spacing.s,
    padding: spacing.m,
  },
  texts: { flex: 1, gap: spacing.s },
  close: { color: colors.text.secondary },
}));
