/*
 * Shows a meal as a card with two faces that turns over when either face asks for it. The state
 * lives here, and both faces get the same props and the same toggle. They stay mounted and lie on
 * top of each other, so angle, layer, touch and accessibility all have to switch together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

import { FoodLogBack } from './FoodLogBack';
import { FoodLogFront } from './FoodLogFront';

const TURN = { duration: 500 };

/** One face of the card. The one that is turned away is neither drawn nor touched. */
function useFace(isShown: boolean, restAngle: number) {
  return useAnimatedStyle(() => ({
    backfaceVisibility: 'hidden',
    transform: [{ perspective: 1200 }, { rotateY: withTiming(`${restAngle}deg`, TURN) }],
    zIndex: isShown ? 2 : 0,
  }));
}

/** A meal of the day. Its back tells the nutrients. */
export function FoodLog({ foodLogWithFoodItems }: { foodLogWithFoodItems: FoodLogWithFoodItems }) {
  const [isFlipped, setIsFlipped] = useState(false);
  // The front goes from 0 to 180 degrees while the back goes from 180 to 360. Both turn the same
  // way and stay half a turn apart. With 0 in place of 360 the back would turn against the front.
  const front = useFace(!isFlipped, isFlipped ? 180 : 0);
  const back = useFace(isFlipped, isFlipped ? 360 : 180);
  const face = { foodLogWithFoodItems, handleFlip: () => setIsFlipped(!isFlipped) };
  return (
    <View style={styles.card}>
      <Animated.View
        aria-hidden={isFlipped}
        pointerEvents={isFlipped ? 'none' : 'auto'}
        style={[StyleSheet.absoluteFill, front]}>
        <FoodLogFront {...face} />
      </Animated.View>
      <Animated.View
        aria-hidden={!isFlipped}
        pointerEvents={isFlipped ? 'auto' : 'none'}
        style={[StyleSheet.absoluteFill, back]}>
        <FoodLogBack {...face} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1 } });
