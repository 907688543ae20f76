import { use, useRef } from 'react';

import { useStaysFree } from '@/navigation/core/lowerEdge';
import type { Measurable } from '@/platform/measureInWindow';
import { PressArea, type PressAreaProps } from '@/platform/PressArea';

import { FacedControl } from './ControlFace';
import { LongPressContext } from './LongPressContext';
import { UIAction } from './UIAction';
import { useInstrumentedUIAction } from './useInstrumentedUIAction';

export interface ControlProps extends Omit<PressAreaProps, 'place'> {
  /** Names the control in the log and, where no other `testID` is given, in tests: "dayReview.prevDay". */
  elementId?: string;
  /** Toasts never cover it as long as there is another place. */
  isButton?: boolean;
  /**
   * For a card or row with controls of its own: a screen reader may reach only one of two that lie within each other, so
   * it presses the `ControlFace` instead.
   */
  holdsControls?: boolean;
  /** A screen reader passes 'none' by. */
  accessibilityRole?: PressAreaProps['accessibilityRole'];
}

const PASSED_BY = { accessibilityRole: 'none', importantForAccessibility: 'no' } as const;

/** The one pressable under all controls. It reports presses, tells screen readers its state and can be hit with a finger. */
export function Control({
  accessibilityHint,
  accessibilityLabel,
  accessibilityRole,
  accessibilityState,
  disabled = false,
  elementId,
  holdsControls = false,
  isButton = false,
  onActiveStateChange,
  onLongPress,
  onPress,
  testID = elementId,
  ...props
}: ControlProps) {
  const press = useInstrumentedUIAction(elementId, UIAction.Press, onPress);
  const inheritedLongPress = use(LongPressContext);
  const longPress = useInstrumentedUIAction(elementId, UIAction.LongPress, onLongPress);
  const place = useRef<Measurable>(null);
  useStaysFree(place, { isMinor: !isButton });
  const isPressable = Boolean(onPress || onLongPress);
  const spoken = {
    accessibilityHint,
    accessibilityLabel,
    accessibilityRole: accessibilityRole ?? (isPressable || disabled ? 'button' : undefined),
    accessibilityState: { ...accessibilityState, disabled },
  };
  const isPassedBy = holdsControls || accessibilityRole === 'none';
  const area = (
    <PressArea
      {...(isPassedBy ? PASSED_BY : spoken)}
      {...props}
      disabled={disabled}
      onActiveStateChange={onActiveStateChange}
      onLongPress={longPress ?? (onPress && inheritedLongPress)}
      onPress={press}
      place={isPressable || disabled ? place : undefined}
      testID={testID}
    />
  );
  return holdsControls ? <FacedControl value={{ ...spoken, onPress: press }}>{area}</FacedControl> : area;
}
