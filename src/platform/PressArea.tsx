import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactElement, type RefObject, use, useRef, useState } from 'react';
import {
  type AccessibilityProps,
  type Insets,
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { BaseButton } from 'react-native-gesture-handler';

import type { Measurable } from './measureInWindow';
import { isSecondTapOnNewControl } from './secondTaps';
import { addToTouchArea, SMALLEST_TOUCH_AREA } from './touchArea';

export interface PressAreaProps extends AccessibilityProps {
  children?: ReactElement;
  /** Keeps the touch, and does nothing with it. What has nothing to press lets it through to what lies behind. */
  disabled?: boolean;
  /** Keeps a touch that has begun here from an enclosing scroll view. */
  disallowInterruption?: boolean;
  /** How far beyond its edges it answers. It always does on 44 by 44 points. */
  hitSlop?: number | Insets;
  /** Tells when a finger rests on it, and when it no longer does. */
  onActiveStateChange?: (active: boolean) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  onLongPress?: () => void;
  onPress?: () => void;
  /** Is given its view, to be measured. */
  place?: RefObject<Measurable | null>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What lies under every control: it tells of presses and shows nothing itself. */
export function PressArea({
  children,
  disabled = false,
  hitSlop,
  onActiveStateChange,
  onLayout,
  onLongPress,
  onPress,
  place,
  ...props
}: PressAreaProps) {
  const [size, setSize] = useState({ width: SMALLEST_TOUCH_AREA, height: SMALLEST_TOUCH_AREA });
  const [since] = useState(() => performance.now());
  const screen = use(NavigationRouteContext)?.key;
  const isMeant = useRef(true);

  const feel = (active: boolean) => {
    if (active) isMeant.current = !isSecondTapOnNewControl(since, screen);
    if (isMeant.current) onActiveStateChange?.(active);
  };
  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    if (place) place.current = event.currentTarget;
    const width = Math.min(event.nativeEvent.layout.width, SMALLEST_TOUCH_AREA);
    const height = Math.min(event.nativeEvent.layout.height, SMALLEST_TOUCH_AREA);
    // Only a small control needs another touch area, and so another render.
    setSize((last) => (last.width === width && last.height === height ? last : { width, height }));
  };

  return (
    <BaseButton
      {...props}
      enabled={disabled || Boolean(onPress || onLongPress)}
      hitSlop={addToTouchArea(size, hitSlop)}
      onActiveStateChange={disabled ? undefined : feel}
      onLayout={measure}
      onLongPress={disabled ? undefined : onLongPress}
      onPress={(isInside) => isInside !== false && !disabled && isMeant.current && onPress?.()}
      rippleColor="transparent">
      {children ?? <View />}
    </BaseButton>
  );
}
