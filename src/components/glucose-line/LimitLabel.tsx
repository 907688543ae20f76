import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { TideraText } from '@/design-system/typography/TideraText';

/** Says how far a spike should rise at the most, once the line has shown one. */
export function LimitLabel({ isShown }: { isShown: boolean }) {
  const opacity = useAnimatedStyle(() => ({
    opacity: withTiming(isShown ? 1 : 0, { duration: 1000, easing: Easing.in(Easing.cubic) }),
  }));
  return (
    <Animated.View style={[{ position: 'absolute', right: 25, top: 120 }, opacity]}>
      <TideraText color="negative" fontWeight="600" style={{ fontSize: 15 }}>
        Limit spikes above 30 mg/dL
      </TideraText>
    </Animated.View>
  );
}
