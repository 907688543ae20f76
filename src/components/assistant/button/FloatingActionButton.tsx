/*
 * Measures the space it may use and mounts the draggable button there while the assistant is
 * wanted and the logging menu is closed. The drag hook works out the corners from that space and
 * moves the button. The corner it settles in goes to the assistant's store, from which the next
 * mount starts. The indicators lie on top of the button and let touches through.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { GrainyAetherBackground } from '@/components/assistant/modal/GrainyAetherBackground';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { useContextBasedInsightState } from '@/data/insights/useContextBasedInsightState';
import { useReferencedConversationBadge } from '@/data/messaging/useReferencedConversationBadge';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { useIsShown } from '@/design-system/layout/useIsShown';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';

import {
  useBadgeAnimation,
  useLoadingIndicatorAnimation,
  usePulseRingAnimation,
} from './indicatorAnimations';
import { useFloatingButtonDrag } from './useFloatingButtonDrag';

/**
 * The drag hook gets the same size as the styles and the grain. If they differed, the button would
 * not sit at the intended distance from the edges.
 */
const SIZE = 56;
const CORNER_PADDING = 12;

/** The dot and the waves for something new to read, and the ring that turns while it is written. */
function Indicators() {
  const styles = createStyles(useTheme());
  const { hasNewInsight, isLoading } = useContextBasedInsightState();
  // Called for what it does, as its result is not used here.
  useReferencedConversationBadge();
  const isShown = useIsShown();
  // The animations are asked for only while this screen is shown, so none is wanted behind another
  // one.
  const isNew = hasNewInsight && isShown;
  const { badgeAnimatedStyle, badgeGlowStyle } = useBadgeAnimation(isNew);
  const { pulseRingStyle } = usePulseRingAnimation(isNew);
  const { loadingAnimatedStyle, loadingGlowStyle } = useLoadingIndicatorAnimation(isLoading && isShown);
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.pulse, pulseRingStyle]} />
      <Animated.View style={[styles.ring, styles.glow, loadingGlowStyle]} />
      <Animated.View style={[styles.ring, loadingAnimatedStyle]} />
      <Animated.View style={[styles.badge, badgeGlowStyle]} />
      <Animated.View style={[styles.badge, badgeAnimatedStyle]} />
    </View>
  );
}

type Size = { width: number; height: number };

function DraggableButton({ screen, onPress }: { screen: Size; onPress: () => void }) {
  const styles = createStyles(useTheme());
  // Read without a subscription: the corner only matters as the starting point, and saving a new
  // one need not draw the button again.
  const { fabCornerPosition, setFabCornerPosition } = useAssistantStore.getState();
  const { panGesture, animatedStyle, corners } = useFloatingButtonDrag({
    screen,
    size: SIZE,
    cornerPadding: CORNER_PADDING,
    initialCorner: fabCornerPosition,
    onPositionChange({ x, y }) {
      // The comparison is exact, so it relies on being given the coordinates of a corner as they
      // stand in the list. Any other position matches none and leaves the stored corner as it was.
      const corner = corners.find((known) => known.x === x && known.y === y);
      if (corner) setFabCornerPosition(corner.position);
    },
  });
  return (
    <GestureDetector gesture={panGesture}>
      <Animated.View entering={FadeIn} exiting={FadeOut} style={[styles.place, animatedStyle]}>
        <OpacityButton
          accessibilityLabel="Ask Quorvi"
          activeOpacity={0.8}
          buttonId="quorvi.open"
          isButton
          onPress={onPress}
          style={styles.button}>
          <GrainyAetherBackground patternId="floatingButtonGrain" size={SIZE}>
            <TideraIcon name="assistant" size={28} style={styles.icon} />
          </GrainyAetherBackground>
        </OpacityButton>
        <Indicators />
      </Animated.View>
    </GestureDetector>
  );
}

/** Opens the assistant from the screens that have something to tell it. It can be dragged to any corner. */
export function FloatingActionButton({ onPress }: { onPress: () => void }) {
  const isWanted = useAssistantStore((store) => store.isVisible);
  // The menu behind (+) has a way to the assistant of its own.
  const isMenuOpen = useLoggingPopupMenuState((state) => state.isOpen);
  // When this turns false the button is unmounted, not just hidden. It comes back in the corner
  // last stored.
  const isVisible = isWanted && !isMenuOpen;
  // Stays undefined until the first layout with a real size, and no button is drawn before that,
  // since the corners depend on it.
  const [screen, setScreen] = useState<Size>();
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // Behind another screen a browser gives this one no size, and all corners would be one.
        if (layout.width && layout.height) setScreen({ width: layout.width, height: layout.height });
      }}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}>
      {isVisible && screen && <DraggableButton onPress={onPress} screen={screen} />}
    </View>
  );
}

/**
 * The ring reaches 3 beyond the button on each side, which makes it 56 + 6 = 62 wide, and its
 * radius of 28 + 3 = 31 is half of that, so it stays a circle. Only its top border has a colour,
 * so that an arc is seen turning. The place begins at the top left because the drag's style moves
 * it from there.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  place: { height: SIZE, left: 0, position: 'absolute', top: 0, width: SIZE },
  button: {
    borderRadius: SIZE / 2,
    elevation: 6,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 8,
  },
  icon: { color: '#FFFFFF' },
  ring: {
    borderColor: colors.transparent,
    borderRadius: SIZE / 2 + 3,
    borderTopColor: colors.text.interactive,
    borderWidth: 3,
    bottom: -3,
    left: -3,
    position: 'absolute',
    right: -3,
    top: -3,
  },
  pulse: {
    borderColor: colors.text.accent,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    height: SIZE,
    position: 'absolute',
    width: SIZE,
  },
  glow: { borderWidth: 5 },
  badge: {
    backgroundColor: colors.text.accent,
    borderColor: colors.background.primary,
    borderRadius: 8,
    borderWidth: 2,
    height: 16,
    position: 'absolute',
    right: 0,
    top: 0,
    width: 16,
  },
}));
