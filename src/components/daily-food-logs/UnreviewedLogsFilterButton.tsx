/*
 * A toggle button without state of its own: the parent says whether the filter is on, and that
 * sets both the look and the selected state read out by screen readers.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface UnreviewedLogsFilterButtonProps {
  isFiltered: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const UnreviewedLogsFilterButton = ({
  isFiltered,
  onPress,
  style,
}: UnreviewedLogsFilterButtonProps) => (
  <TideraButton
    accessibilityState={{ selected: isFiltered }}
    buttonId="DailyFoodLogs.ShowUnreviewedLogsButton"
    onPress={() => {
      // The parent is told first. The event is captured for switching on and off alike.
      onPress();
      posthogCapture('DailyFoodLogs - Show Unreviewed Logs Button Pressed');
    }}
    renderLeftComponent={(icon) => <TideraIcon {...icon} name="filter-list" size="small" />}
    size="small"
    style={style}
    title="Unreviewed only"
    type={isFiltered ? 'filled' : 'grey'}
  />
);
