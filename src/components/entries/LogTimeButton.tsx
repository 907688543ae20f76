import type { StyleProp, ViewStyle } from 'react-native';

import { TideraButton, type TideraButtonProps } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { displayableRelativeDateTime } from '@/lib/dateHelper/dateTexts';

interface LogTimeButtonProps {
  buttonId: string;
  /** In epoch milliseconds. */
  logTimestamp: number;
  /** Stands behind the time, as ", 45 min". */
  duration?: string;
  onPress: () => void;
  /** The small one shows a clock only. */
  size?: TideraButtonProps['size'];
  style?: StyleProp<ViewStyle>;
}

const clock: TideraButtonProps['renderLeftComponent'] = ({ style }) => (
  <TideraCommunityIcon name="clock-edit-outline" size={20} style={style} />
);

/** Tells when a log took place, and leads to changing it. */
export function LogTimeButton({
  buttonId,
  logTimestamp,
  duration = '',
  onPress,
  size = 'medium',
  style,
}: LogTimeButtonProps) {
  const time = displayableRelativeDateTime(logTimestamp) + duration;
  return (
    <TideraButton
      accessibilityLabel={`Log time: ${time}`}
      buttonId={buttonId}
      containerStyle={style}
      maxFontSizeMultiplier={1.2}
      onPress={onPress}
      renderLeftComponent={clock}
      size={size}
      title={size === 'small' ? undefined : time}
      type="tinted"
    />
  );
}
