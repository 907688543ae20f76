import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animation } from './Animation';

/**
 * How far a control shows that it is held: from 0 to 1. Nothing renders for it, and the fade begins with the touch: a style
 * that began it would be a frame late.
 */
export function useHeld(fade = Animation.Highlight): [SharedValue<number>, (isHeld: boolean) => void] {
  const held = useSharedValue(0);
  return [held, (isHeld) => held.set(withTiming(isHeld ? 1 : 0, fade))];
}
