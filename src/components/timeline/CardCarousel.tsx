import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  clamp,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useSidewaysFlings } from '@/components/calendar/useSidewaysFlings';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { Layout } from '@/constants/Layout';
import { Control } from '@/design-system/press/Control';
import { Reachable } from '@/platform/Reachable';

const WIDTH = Layout.screen.width;
/** Neighbours stand nearer than a screen's width, so that their edges are seen. */
const STEP = WIDTH - 58;
const SCALE = DevicePlatform.isIOS ? 0.9 : 0.85;
const NEIGHBOUR_SCALE = 0.78;
/** Cards further from the middle are not drawn. */
const REACH = 2;
const GLIDE = { duration: 280, easing: Easing.out(Easing.cubic) };
/** How long a card that is let go would coast on, in seconds. */
const COASTING = 0.15;

interface CardCarouselProps<Item> {
  items: readonly Item[];
  /** The card in the middle. A new one stands there at once. */
  index: number;
  /** Hears which card the member has brought into the middle. It must stay the same function. */
  onSnap: (index: number) => void;
  renderItem: (item: Item, isActive: boolean) => ReactNode;
  /** The card whose own controls answer. A touch on another one brings that into the middle. */
  activeIndex: number;
  height: number;
}

/** Cards side by side that follow a finger, one for each swipe. All their motion runs on the animation thread. */
export function CardCarousel<Item extends { id: string }>({
  items,
  index,
  onSnap,
  renderItem,
  activeIndex,
  height,
}: CardCarouselProps<Item>) {
  const last = items.length - 1;
  const position = useSharedValue(index);
  const isMoving = useSharedValue(false);
  const [middle, setMiddle] = useState(index);
  useEffect(() => {
    if (!isMoving.get()) position.set(index);
  }, [index, isMoving, position]);
  useAnimatedReaction(
    () => Math.round(position.value),
    (nearest, before) => {
      if (nearest !== before) scheduleOnRN(setMiddle, nearest);
    },
  );

  const glideTo = useMemo(
    () => (target: number) => {
      'worklet';
      isMoving.set(true);
      position.set(
        withTiming(target, GLIDE, (isFinished) => {
          if (!isFinished) return; // a finger has caught the cards
          isMoving.set(false);
          scheduleOnRN(onSnap, target);
        }),
      );
    },
    [isMoving, onSnap, position],
  );

  const dayFlings = useSidewaysFlings();
  const start = useSharedValue(index);
  const gesture = useMemo(() => {
    const pan = Gesture.Pan()
      .activeOffsetX([-10, 10])
      .onStart(() => {
        cancelAnimation(position);
        isMoving.set(true);
        start.set(position.get());
      })
      .onUpdate(({ translationX }) => {
        const free = start.get() - translationX / STEP;
        const inside = clamp(free, 0, last);
        position.set(inside + (free - inside) / 4); // the ends give way a little
      })
      .onEnd(({ velocityX }) => {
        const home = Math.round(start.get());
        const coasted = Math.round(position.get() - (velocityX * COASTING) / STEP);
        glideTo(clamp(clamp(coasted, home - 1, home + 1), 0, last));
      });
    return pan.blocksExternalGesture(...dayFlings);
  }, [dayFlings, glideTo, isMoving, last, position, start]);

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View collapsable={false} style={[styles.row, { height }]}>
        {items.map(
          (item, place) =>
            Math.abs(place - middle) <= REACH && (
              <Cell
                away={Math.abs(place - activeIndex)}
                count={items.length}
                key={item.id}
                moveHere={glideTo}
                place={place}
                position={position}>
                {renderItem(item, place === activeIndex)}
              </Cell>
            ),
        )}
      </View>
    </GestureDetector>
  );
}

interface CellProps {
  count: number;
  /** How many cards from the active one. Of the others only the next ones are seen, and can be touched. */
  away: number;
  place: number;
  position: SharedValue<number>;
  moveHere: (place: number) => void;
  children: ReactNode;
}

function Cell({ away, count, place, position, moveHere, children }: CellProps) {
  const motion = useAnimatedStyle(() => {
    const distance = place - position.value;
    return {
      transform: [
        { translateX: distance * STEP },
        { scale: interpolate(Math.abs(distance), [0, 1], [SCALE, NEIGHBOUR_SCALE], 'clamp') },
      ],
    };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, motion]}>
      <Reachable style={styles.card} when={away === 0}>
        {children}
      </Reachable>
      {away === 1 && (
        <Control
          accessibilityLabel={`Show card ${place + 1} of ${count}`}
          onPress={() => moveHere(place)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { overflow: 'hidden', width: WIDTH }, card: { flex: 1 } });
