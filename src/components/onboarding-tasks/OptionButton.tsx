import { View } from 'react-native';

import { TideraButton, type TideraButtonProps } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';

interface OptionButtonProps extends Pick<TideraButtonProps, 'buttonId' | 'onPress' | 'size'> {
  label: string;
  isSelected: boolean;
}

const renderCheck = () => <TideraCommunityIcon color="interactiveTint" name="check" />;
const renderNothing = () => <View />;

/** An answer over the full width, with a check when it is chosen. */
export const OptionButton = ({ label, isSelected, ...button }: OptionButtonProps) => (
  <TideraButton
    {...button}
    // A swipe that begins on an answer scrolls.
    disallowInterruption={false}
    renderRightComponent={isSelected ? renderCheck : renderNothing}
    selected={isSelected}
    title={label}
    type={isSelected ? 'tinted' : 'grey'}
  />
);
