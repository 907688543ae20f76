/*
 * Watches the length of the current item list and shows a short notice when it grows, with a
 * button that leads to the review of that list. The list comes from context, and with it the
 * action behind the button. One hook keeps the text and its timer, while the component places the
 * notice above the keyboard and away from whatever useFreePlace finds. The outer view stays
 * mounted, and only the box inside comes and goes.
 */
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import Animated, { FadeIn, FadeOut, ReduceMotion, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import type { MealItem } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFreePlace } from '@/design-system/toast/useFreePlace';
import { Callout } from '@/design-system/typography/Callout';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { LowerEdgeProvider } from '@/navigation/core/lowerEdge';

import { useItemList } from '../_utils/ItemListContext';
import { useKeyboardForToast } from './useKeyboardForToast';

const VISIBLE_MS = 3000;
const FADE_MS = 200;
/** The area keeps it, or the notice would move while it fades away. */
const HEIGHT = 50;
/**
 * Goes with the two lines that large text is allowed below, where otherwise one line has to do.
 */
const HEIGHT_OF_LARGE_TEXT = 76;

/** What has just come into the list. It goes by itself, or as soon as the list loses something. */
function useAddedText(items: readonly MealItem[]): [text: string | undefined, hide: () => void] {
  // Starts at the present length, so foods that were there at mount are not announced. It is a ref
  // because a change of it needs no new render.
  const lastCount = useRef(items.length);
  const [text, setText] = useState<string>();
  const timeout = useTimeout();
  // From 2 items to 3 the text names the new one, from 3 to 6 it says 'Added 3 items', and from 6
  // to 5 it is cleared. A change that keeps the length, such as a new serving, leaves the text
  // alone. The count has to be stored before the early return, or the next comparison would start
  // from an old length.
  useEffect(() => {
    const added = items.length - lastCount.current;
    lastCount.current = items.length;
    if (added < 0) setText(undefined);
    if (added <= 0) return;
    // Takes the last item as the new one, which holds only if additions go to the end of the list.
    setText(added === 1 ? `Added ${items.at(-1)?.name}` : `Added ${added} items`);
    timeout.set({ callback: () => setText(undefined), delay: VISIBLE_MS });
  }, [items, timeout]);
  return [text, () => setText(undefined)];
}

interface FoodItemAddedToastProps {
  onReview?: () => void;
}

/** Tells that a food has come into the meal or recipe while that is out of sight, and leads there. */
export function FoodItemAddedToast({ onReview }: FoodItemAddedToastProps) {
  const styles = createStyles(useTheme());
  const list = useItemList();
  // The meal has its own way to the review, while for ingredients of a recipe the selection
  // overlay is closed.
  const goToReview = useLoggingWithMacrosState((state) =>
    list === 'logFoodItems' ? state.goToReview : state.closeRecipeIngredientSelectionOverlay,
  );
  const [text, hide] = useAddedText(useLoggingWithMacrosState((state) => state[list]));
  const keyboard = useKeyboardForToast();
  // The keyboard height is a shared value read inside the animated style, so the notice moves with
  // it without a render.
  const lift = useAnimatedStyle(() => ({ bottom: keyboard.height.get() }));
  const view = useRef<View>(null);
  const isTextLarge = useIsTextLarge();
  const height = isTextLarge ? HEIGHT_OF_LARGE_TEXT : HEIGHT;
  // The result is used as a negative bottom margin: a way of -40 gives a margin of 40 and puts the
  // area 40 higher.
  const way = useFreePlace(view, { shown: text, home: 0, margins: useSafeAreaInsets() });
  // The outer view has to outlast the box, or there would be no place for the box to fade out in.
  // With box-none it lets touches through to what lies beneath, while the button still gets its
  // own. ReduceMotion.Never keeps the fades even if the system asks for less motion.
  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      pointerEvents="box-none"
      ref={view}
      style={[styles.area, { height, marginBottom: -way }, lift]}>
      {text && (
        <Animated.View
          entering={FadeIn.duration(FADE_MS).reduceMotion(ReduceMotion.Never)}
          exiting={FadeOut.duration(FADE_MS).reduceMotion(ReduceMotion.Never)}
          style={[styles.box, { height }]}>
          <Callout color="primary" numberOfLines={isTextLarge ? 2 : 1} style={styles.text}>
            {text}
          </Callout>
          <LowerEdgeProvider>
            <TideraButton
              buttonId="FoodItemAddedToast.Review"
              containerStyle={styles.button}
              onPress={() => {
                // The notice goes first, then open details are closed, and only then does the
                // store lead to the review. onReview comes last and lets the surroundings close
                // too, as the sheet of explored foods does.
                hide();
                // Read at the time of the press, so it is not the state of an earlier render.
                const { closeFoodItemDetails, derived } = useLoggingWithMacrosState.getState();
                if (derived.isViewingItemDetails) closeFoodItemDetails(list);
                goToReview();
                onReview?.();
              }}
              size="small"
              title="Review"
              type="tinted"
            />
          </LowerEdgeProvider>
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * The box takes at most nine tenths of the screen's width. The text may shrink, so a long name is
 * cut off and does not push the button out.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dangerouslyUsePaletteColors, dark }) => ({
  area: { alignItems: 'center', left: 0, position: 'absolute', right: 0 },
  box: {
    alignItems: 'center',
    backgroundColor: dark ? colors.background.quaternary : colors.background.secondary,
    borderColor: dark ? dangerouslyUsePaletteColors.gray[400] : colors.glassBorder.edge,
    borderRadius: borderRadii.xl,
    borderWidth: 1,
    elevation: 12,
    flexDirection: 'row',
    maxWidth: Layout.screen.width * 0.9,
    shadowColor: dark ? colors.black : colors.text.primary,
    shadowOffset: { height: dark ? 2 : 8, width: 0 },
    shadowOpacity: dark ? 1 : 0.14,
    shadowRadius: dark ? 6 : 14,
  },
  text: { flexShrink: 1, marginHorizontal: 12 },
  button: { marginRight: 8 },
}));
