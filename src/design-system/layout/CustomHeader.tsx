/*
 * Lays out three slots in a row: back button, title and right content. An empty side gets a
 * spacer, because with `space-between` the title would otherwise slide to the edge.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { BackButton } from '@/design-system/buttons/BackButton';
import { Headline } from '@/design-system/typography/Headline';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';

interface CustomHeaderProps {
  /**
   * Begins the id of the back button: "meals" gives "meals.backButton".
   */
  headerId: string;
  /**
   * For a header that starts at the very top of the screen. Where a parent has already applied the
   * inset, it would count twice.
   */
  addTopInset?: boolean;
  title?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /**
   * Only null or undefined brings the spacer; `false` leaves the slot empty and the title moves to
   * the right.
   */
  rightContent?: ReactNode;
  onGoBack?: () => void;
}

/** A header row that a screen draws itself. */
export function CustomHeader({
  headerId,
  addTopInset = false,
  title,
  style,
  contentStyle,
  rightContent,
  onGoBack,
}: CustomHeaderProps) {
  const { top } = useSafeAreaInsets();
  // The title is exactly centred only when both sides are equally wide.
  const spacer = <View style={styles.headerSpacer} />;
  return (
    <View style={[addTopInset && { paddingTop: top }, style]}>
      <View style={[styles.headerContent, contentStyle]}>
        {onGoBack ? <BackButton buttonId={`${headerId}.backButton`} onPress={onGoBack} /> : spacer}
        {Boolean(title) && (
          <Headline accessibilityRole="header" allowFontScaling={false}>
            {title}
          </Headline>
        )}
        {rightContent ?? spacer}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  headerContent: {
    alignItems: 'center',
    flexDirection: 'row',
    height: NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET,
    justifyContent: 'space-between',
    paddingHorizontal: Layout.padding.navHeader,
  },
  headerSpacer: { width: 20 },
});
