/*
 * Makes a `Card` pressable by putting it in a `Control`, which takes the handlers, ids and
 * accessibility props, while the other props go to the card. A glass card shows a press through
 * the overlay from `usePressAnimation`, a solid one through `isHeld`, which reaches `Card` as
 * `highlight`.
 */
import { useState } from 'react';
import { type AccessibilityProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { useTheme } from '@/design-system/theme/useTheme';

import { Card, type CardProps } from './Card';

/**
 * The accessibility props of the card's view are dropped and three are declared anew, because they
 * describe the `Control` around it.
 */
export interface PressableCardProps extends Omit<CardProps, 'highlight' | keyof AccessibilityProps> {
  cardId?: string;
  accessibilityHint?: string;
  accessibilityLabel?: string;
  accessibilityState?: AccessibilityProps['accessibilityState'];
  /** A screen reader presses its `ControlFace`, or the control on it that does the same. */
  holdsControls?: boolean;
  /** Styles the pressable around the card. */
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** A card that is a control. It lights up while it is held. */
export function PressableCard({
  cardId,
  accessibilityHint,
  accessibilityLabel,
  accessibilityState,
  children,
  containerStyle,
  disabled,
  glass = true,
  holdsControls,
  onPress,
  onLongPress,
  testID,
  ...card
}: PressableCardProps) {
  // Set for a solid card alone. On glass it stays false, as `Control` reports to the overlay
  // instead.
  const [isHeld, setIsHeld] = useState(false);
  const { borderRadii } = useTheme();
  // Has to match the radius that `Card` works out for glass, or the overlay would show other
  // corners than the card.
  const borderRadius = StyleSheet.flatten(card.style)?.borderRadius ?? borderRadii.xl;
  const { HighlightOverlay, onActiveStateChange } = usePressAnimation({ scale: 1, borderRadius });
  return (
    <Control
      accessibilityHint={accessibilityHint}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={accessibilityState}
      disabled={disabled}
      elementId={cardId}
      holdsControls={holdsControls}
      onActiveStateChange={glass ? onActiveStateChange : setIsHeld}
      onLongPress={onLongPress}
      onPress={onPress}
      style={containerStyle}
      testID={testID}>
      <Card {...card} glass={glass} highlight={isHeld}>
        {children}
        {glass && <HighlightOverlay />}
      </Card>
    </Control>
  );
}
