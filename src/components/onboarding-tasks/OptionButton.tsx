import { View } from 'react-native';

import { TideraButton, type TideraButtonProps } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { oncePerTheme } from '@/design-system/theme/oncePerTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface OptionButtonProps extends Pick<TideraButtonProps, 'buttonId' | 'onPress' | 'size'> {
  label: string;
  isSelected: boolean;
}

const renderCheck = () => <TideraCommunityIcon color="interactiveTint" name="check" />;
const renderNothing = () => <View />;

/** On the light ground a grey answer would look as if it could not be chosen. */
const getOpenLook = oncePerTheme(({ colors, dark }) =>
  dark ? undefined : { default: { backgroundColor: colors.card, textColor: colors.text.primary } },
);

/** An answer over the full width, with a check when it is chosen. */
export function OptionButton({ label, isSelected, ...button }: OptionButtonProps) {
  const openLook = getOpenLook(useTheme());
  return (
    <TideraButton
      {...button}
      buttonConfig={isSelected ? undefined : openLook}
      // A swipe that begins on an answer scrolls.
      disallowInterruption={false}
      renderRightComponent={isSelected ? renderCheck : renderNothing}
      selected={isSelected}
      title={label}
      type={isSelected ? 'tinted' : 'grey'}
    />
  );
}
