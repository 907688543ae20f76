/*
 * Joins a Control to a press animation: the Control reports the hold, and an inner view scales and
 * shows the highlight over its children.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { Control, type ControlProps } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';

import { HIT_SLOP } from './HIT_SLOP';
import { splitContainerStyle } from './splitContainerStyle';

export interface GlassButtonProps extends Omit<ControlProps, 'elementId' | 'onActiveStateChange'> {
  buttonId: string;
}

/**
 * Far more than half the height of a small control, so its ends are fully round.
 */
const PILL = 999;

/** A round control of glass that grows and glows while it is held. */
export function GlassButton({ buttonId, children, hitSlop = HIT_SLOP, style, ...props }: GlassButtonProps) {
  // Flattened because style may be nested or missing. A radius of 0 is kept, and the glow needs
  // the same radius as the button.
  const borderRadius = StyleSheet.flatten(style)?.borderRadius ?? PILL;
  const press = usePressAnimation({ scale: 1.15, borderGlow: true, borderRadius });
  const { outer, inner } = splitContainerStyle(style);
  // The inner view does the growing, so the Control keeps its layout size.
  return (
    <Control
      {...props}
      elementId={buttonId}
      hitSlop={hitSlop}
      onActiveStateChange={press.onActiveStateChange}
      style={outer}>
      <Animated.View style={[styles.fill, inner, press.scaleStyle]}>
        {children}
        <press.HighlightOverlay />
      </Animated.View>
    </Control>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
