import { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';

/** A text colour that fades to the other one while `highlight` is on. */
export const useHighlightColor = (highlight: boolean, defaultColor: string, highlightColor: string) =>
  useAnimatedStyle(() => ({
    color: withTiming(highlight ? highlightColor : defaultColor, Animation.Highlight),
  }));
