import { use } from 'react';

import { PressArea, type PressAreaProps } from '@/platform/PressArea';

import { LongPressContext } from './LongPressContext';
import { UIAction } from './UIAction';
import { useInstrumentedUIAction } from './useInstrumentedUIAction';

export interface ControlProps extends PressAreaProps {
  /** Names the control in the log and, where no other `testID` is given, in tests: "dayReview.prevDay". */
  elementId?: string;
}

/** The one pressable under all controls. It reports presses, tells screen readers its state and can be hit with a finger. */
export function Control({
  accessibilityState,
  disabled = false,
  elementId,
  onActiveStateChange,
  onLongPress,
  onPress,
  testID = elementId,
  ...props
}: ControlProps) {
  const press = useInstrumentedUIAction(elementId, UIAction.Press, onPress);
  const inheritedLongPress = use(LongPressContext);
  const longPress = useInstrumentedUIAction(elementId, UIAction.LongPress, onLongPress);
  const isPressable = Boolean(onPress || onLongPress);
  return (
    <PressArea
      accessibilityRole={isPressable || disabled ? 'button' : undefined}
      {...props}
      accessibilityState={{ ...accessibilityState, disabled }}
      disabled={disabled}
      onActiveStateChange={onActiveStateChange}
      onLongPress={longPress ?? (onPress && inheritedLongPress)}
      onPress={press}
      testID={testID}
    />
  );
}
