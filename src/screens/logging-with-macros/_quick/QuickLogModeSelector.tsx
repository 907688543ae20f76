import type { StyleProp, ViewStyle } from 'react-native';

import { LOG_INPUT_MODES, type LogInputMode } from '@/navigation/core/logInputModes';

import { LoggingInputModeSelector } from '../_add-items/LoggingInputModeSelector';

interface QuickLogModeSelectorProps {
  selectedMode: LogInputMode;
  onSelectMode: (mode: LogInputMode) => void;
  style?: StyleProp<ViewStyle>;
}

/** All ways to add a meal. Those beyond the quick ones lead to building it item by item. */
export const QuickLogModeSelector = (props: QuickLogModeSelectorProps) => (
  <LoggingInputModeSelector
    {...props}
    buttonIdPrefix="QuickLoggingInputModeSelector"
    modes={LOG_INPUT_MODES}
  />
);
