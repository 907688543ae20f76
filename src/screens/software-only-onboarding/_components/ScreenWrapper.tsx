/*
 * Lays out a step as a header, with an optional picture behind it, above the step's own content.
 * The safe area is handled here: the screen is padded at the top, and the picture is pulled back
 * up by the same amount so that it still reaches the edge.
 */
import { Image, type ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { AlwaysDark } from '@/design-system/theme/AlwaysDark';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { OnboardingHeader } from './OnboardingHeader';

/**
 * Keeps the picture area in proportion to the screen width: 390 wide gives 280 high, 430 wide
 * gives about 309.
 */
const PICTURE = { height: (280 / 390) * Layout.screen.width };

interface ScreenWrapperProps {
  headerTitle?: string;
  /** Fills the top of the screen, behind the header. */
  image?: ImageProps['source'];
  children: ReactNode;
}

/** The frame of a step. */
export function ScreenWrapper({ children, headerTitle, image }: ScreenWrapperProps) {
  const styles = createStyles(useTheme());
  // With an inset of 47 the content starts 47 down, while the picture starts at -47 within its box
  // and so is 47 taller than it.
  const { top } = useSafeAreaInsets();
  const header = <OnboardingHeader headerId="onboardingWrapperHeader" title={headerTitle} />;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={image !== undefined && PICTURE}>
        {image !== undefined && (
          <Image contentFit="cover" source={image} style={[StyleSheet.absoluteFill, { top: -top }]} />
        )}
        {image === undefined ? header : <AlwaysDark>{header}</AlwaysDark>}
      </View>
      {children}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
