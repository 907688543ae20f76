/*
 * Lays out a button's content without handling any touch: children, left icon, title and right
 * icon, in that order. Colours and typography come from the caller, so nothing here reads the
 * theme.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import type { TideraTextProps } from '@/design-system/typography/ScaleText';

export interface ButtonContentProps {
  children?: ReactNode;
  title?: string;
  TextComponent: ComponentType<TideraTextProps>;
  textColor: string;
  /**
   * Applied after textColor, so a colour in it wins.
   */
  textStyle?: StyleProp<TextStyle>;
  backgroundColor: string;
  borderRadius?: number;
  /**
   * Goes whole onto the row, after the ground and radius, and can override both.
   */
  containerStyle?: StyleProp<ViewStyle>;
  IconLeftComponent?: ReactNode;
  IconRightComponent?: ReactNode;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  /**
   * Where the title is cut when it needs more than two lines; the end by default.
   */
  ellipsizeText?: TideraTextProps['ellipsizeMode'];
}

/** A row of icon, title and icon on the button's ground. */
export const ButtonContent = ({
  children,
  title,
  TextComponent,
  textColor,
  textStyle,
  backgroundColor,
  borderRadius = 0,
  containerStyle,
  IconLeftComponent,
  IconRightComponent,
  allowFontScaling,
  maxFontSizeMultiplier,
  ellipsizeText = 'tail',
}: ButtonContentProps) => (
  <View
    style={[
      styles.container,
      Boolean(IconRightComponent) && styles.spread,
      { backgroundColor, borderRadius },
      containerStyle,
    ]}>
    {children}
    {IconLeftComponent}
    {Boolean(title) && (
      <TextComponent
        allowFontScaling={allowFontScaling}
        ellipsizeMode={ellipsizeText}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        numberOfLines={2}
        style={[styles.title, { color: textColor }, textStyle]}>
        {title}
      </TextComponent>
    )}
    {IconRightComponent}
  </View>
);

/**
 * With a right icon, spread replaces the centring and pushes the first and last items to the
 * edges. The title may shrink, so a long one wraps instead of pushing the icons out.
 */
const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    flexDirection: 'row',
    flexGrow: 1,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  spread: { justifyContent: 'space-between' },
  title: { alignSelf: 'center', flexShrink: 1, includeFontPadding: false, textAlign: 'center' },
});
