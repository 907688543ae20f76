/*
 * Heads a section with a title and something on its right, or with the caller's own children in
 * place of both. `type` picks the ground and the text component together. The component is
 * memoized, so a `RightComponent` or style created anew on each render of the parent makes it
 * render again.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';

import { pagePadding } from '@/design-system/layout/pagePadding';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import type { TideraTextProps } from '@/design-system/typography/ScaleText';
import { Subhead } from '@/design-system/typography/Subhead';

interface ListSectionHeaderProps extends ViewProps {
  type?: 'default-items' | 'card-items';
  /**
   * Not shown when there are children, and neither is `RightComponent`.
   */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Can replace the header role and the font limit, since it is spread after them. A `style` in it
   * is lost to `titleStyle`, which is set later.
   */
  titleProps?: TideraTextProps;
  RightComponent?: ReactNode;
  defaultPadding?: boolean;
}

/** The header of a list's section, for plain rows or for cards. */
export const ListSectionHeader = memo(function ListSectionHeader({
  type = 'default-items',
  title = '',
  titleStyle,
  titleProps,
  RightComponent,
  defaultPadding = false,
  style,
  children,
  ...props
}: ListSectionHeaderProps) {
  const { primary, secondary } = useTheme().colors.background;
  const isPlain = type === 'default-items';
  const Title = isPlain ? Subhead : Headline;
  // Just null or undefined children bring in the title row. A child of `false` counts as given and
  // leaves the header empty.
  return (
    <View
      {...props}
      style={[{ backgroundColor: isPlain ? secondary : primary }, defaultPadding && pagePadding, style]}>
      {children ?? (
        <View style={styles.row}>
          <Title
            accessibilityRole="header"
            maxFontSizeMultiplier={1}
            {...titleProps}
            style={[styles.title, titleStyle]}>
            {title}
          </Title>
          {RightComponent}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  title: { flex: 1 },
});
