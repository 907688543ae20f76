/*
 * Draws a centred notice with an icon in a disc, a title, a message and one button. It holds no
 * state: the caller supplies the texts and the action, and one flag switches the look to that of a
 * failure.
 */
import { View } from 'react-native';

import { TideraButton, type TideraButtonProps } from '@/design-system/buttons/TideraButton';
import {
  TideraCommunityIcon,
  type TideraCommunityIconProps,
} from '@/design-system/icons/TideraCommunityIcon';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';

interface HistoryNoticeProps {
  icon: TideraCommunityIconProps['name'];
  /**
   * Changes the colours of the icon and the disc only; title, message and button look the same
   * either way unless the caller passes others.
   */
  isFailure?: boolean;
  title: string;
  message: string;
  /**
   * Spread onto the button unchanged, so its id, its look and what a press does are up to the
   * caller.
   */
  button: TideraButtonProps;
  testID: string;
}

/** Stands where there is no history to show. */
export function HistoryNotice({
  icon,
  isFailure = false,
  title,
  message,
  button,
  testID,
}: HistoryNoticeProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.notice} testID={testID}>
      <View style={[styles.disc, isFailure && styles.failure]}>
        <TideraCommunityIcon color={isFailure ? 'negative' : 'accentTint'} name={icon} size={26} />
      </View>
      <Title3 accessibilityRole="header" style={styles.text}>
        {title}
      </Title3>
      <Body color="secondary" style={styles.text}>
        {message}
      </Body>
      <TideraButton {...button} />
    </View>
  );
}

/**
 * A radius of 28 is half of 56 and makes the disc a circle. The failure style comes after it in
 * the array and replaces only the background. In the dark theme that colour is made by appending
 * an opacity suffix to the text colour, which works only while the theme gives it as a six-digit
 * hex string.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  notice: { alignItems: 'center', flex: 1, gap: spacing.m, justifyContent: 'center', padding: spacing.l },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.background.accent,
    borderRadius: 28,
    height: 56,
    justifyContent: 'center',
    width: 56,
  },
  failure: {
    backgroundColor: dark ? colors.text.negative + HexOpacity.percent20 : colors.background.negative,
  },
  text: { textAlign: 'center' },
}));
