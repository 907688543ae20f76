/*
 * A heading and two paragraphs of fixed legal text, with links to the terms and the privacy policy
 * in the second. Colours follow the theme unless forceDark is set, which swaps the heading and
 * body to light ones.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { PRIVACY_POLICY_URL, TERMS_OF_SERVICE_URL } from '@/constants/outsidePages';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title1 } from '@/design-system/typography/Title1';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';

interface DisclaimerMessageProps {
  /**
   * Applied after the message's own style, so the caller can override its gap or alignment.
   */
  style?: StyleProp<ViewStyle>;
  /** For a dark picture behind it, whatever the theme. */
  forceDark?: boolean;
}

/** What Tidera is for, and what it is not. */
export function DisclaimerMessage({ style, forceDark = false }: DisclaimerMessageProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { colors, dangerouslyUsePaletteColors: palette } = theme;
  const openPage = useNavigateToWebScreen();
  // The opacity is a hex suffix joined to the colour string, so colors.white has to be a hex
  // colour without an alpha part. Undefined leaves Body to its own default colour.
  const bodyColor = forceDark ? colors.white + HexOpacity.percent70 : undefined;
  // A function that returns an element, not a component, so the links can sit inside the sentence
  // and wrap with it as nested text. Their colour stays the interactive one, also with forceDark.
  const link = (label: string, url: string) => (
    <TideraText accessibilityRole="link" color="interactive" onPress={() => openPage({ url })}>
      {label}
    </TideraText>
  );
  return (
    <View style={[styles.message, style]}>
      <Title1
        accessibilityRole="header"
        color={forceDark ? palette.gray[50] : undefined}
        maxFontSizeMultiplier={1.2}>
        Tidera is for health and wellness
      </Title1>
      <Body color={bodyColor}>
        The Tidera program, products, and services are intended only for maintaining and encouraging a healthy
        lifestyle and are unrelated to the diagnosis, cure, management, prevention, or treatment of any
        disease or condition.
      </Body>
      <Body color={bodyColor}>
        This program and service must not be used to monitor or manage diabetes or any other health condition.
        To use Tidera, you must agree to our {link('Terms of Service', TERMS_OF_SERVICE_URL)} and{' '}
        {link('Privacy Policy', PRIVACY_POLICY_URL)}.
      </Body>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  message: { gap: spacing.m, justifyContent: 'flex-start' },
}));
