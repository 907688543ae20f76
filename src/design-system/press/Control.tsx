import { use, useRef } from 'react';

import { useStaysFree } from '@/navigation/core/lowerEdge';
import type { Measurable } from '@/platform/measureInWindow';
import { PressArea, type PressAreaProps } from '@/platform/PressArea';

import { LongPressContext } from './LongPressContext';
import { UIAction } from './UIAction';
import { useInstrumentedUIAction } from './useInstrumentedUIAction';

export interface ControlProps extends Omit<PressAreaProps, 'place'> {
  /** Names the control in the log and, where no other `testID` is given, in tests: "dayReview.prevDay". */
  elementId?: string;
  /** Toasts never cover it as long as there is another place. */
  isButton?: boolean;
  /** A screen reader passes 'none' by and meets what it holds, for a control may not hold another one. */
  accessibilityRole?: PressAreaProps['accessibilityRole'];
}

/** The one pressable under all controls. It reports presses, tells screen readers its state and can be hit with a finger. */
export function Control({
  accessibilityState,
  disabled = false,
  elementId,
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
  return (
    <PressArea
      accessibilityRole={isPressable || disabled ? 'button' : undefined}
      importantForAccessibility={props.accessibilityRole === 'none' ? 'no' : undefined}
      {...props}
      accessibilityState={{ ...accessibilityState, disabled }}
      disabled={disabled}
      onActiveStateChange={onActiveStateChange}
      onLongPress={longPress ?? (onPress && inheritedLongPress)}
      onPress={press}
      place={isPressable || disabled ? place : undefined}
      testID={testID}
    />
  );
}
