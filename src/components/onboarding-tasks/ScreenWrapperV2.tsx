/*
 * Lays out a set-up screen as a column: safe-area padding, a header row with an optional picture
 * behind it, then the children. The whole column sits inside the bottom inset provider, so a bar
 * among the children can report its height and a scroll view among them can read it. A screen
 * therefore has its own inset, which starts at 0 when it mounts. Back presses go to the caller's
 * handler if there is one, otherwise to the navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, type ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { GlassBackButton } from '@/design-system/buttons/GlassBackButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Headline } from '@/design-system/typography/Headline';

import { OnboardingBottomInsetProvider } from './onboardingBottomInset';

/**
 * The picture keeps a fixed ratio to the screen width: a width of 390 gives a height of 280.
 */
const IMAGE_HEIGHT = (28 / 39) * Layout.screen.width;
/**
 * Side of the empty squares in the header. One stands at the right, and another replaces the back
 * button when that is hidden, so the title keeps the same room on both sides.
 */
const BUTTON = 44;

export interface OnboardingProgress {
  /** From 1. */
  current: number;
  total: number;
}

export interface ScreenWrapperV2Props {
  /**
   * An empty title also hides the progress line, even when progress is given.
   */
  headerTitle?: string;
  /** Shown under the title. */
  progress?: OnboardingProgress;
  /** Fills the top of the screen, behind the header. */
  image?: ImageProps['source'];
  imageStyle?: ImageProps['style'];
  showBackButton?: boolean;
  /** In place of one step back. */
  onBack?: () => void;
  /**
   * Applied after the top padding, so a paddingTop in here replaces the safe-area inset.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a set-up screen. Its body comes first, a `NavigationV2` last. */
export function ScreenWrapperV2({
  headerTitle = '',
  progress,
  image,
  imageStyle,
  showBackButton = true,
  onBack,
  style,
  children,
}: ScreenWrapperV2Props) {
  const styles = createStyles(useTheme());
  // The inset pads the screen down, and the picture is moved up by the same amount to reach behind
  // the status bar. With an inset of 50 and a height of 280, the box runs from 50 to 330 while the
  // picture covers 0 to 280.
  const { top } = useSafeAreaInsets();
  const { goBack } = useNavigation();
  return (
    <OnboardingBottomInsetProvider>
      <View style={[styles.screen, { paddingTop: top }, style]}>
        <View style={image !== undefined && { height: IMAGE_HEIGHT }}>
          <View style={styles.header}>
            {showBackButton ? (
              <GlassBackButton
                buttonId="onboardingV2.backButton"
                iconSize={18}
                onPress={onBack ?? goBack}
                style={styles.backButton}
              />
            ) : (
              <View style={styles.spacer} />
            )}
            <View style={styles.middle}>
              {headerTitle !== '' && (
                <Headline accessibilityRole="header" style={styles.centred}>
                  {headerTitle}
                </Headline>
              )}
              {headerTitle !== '' && progress && (
                <Caption1
                  accessibilityLabel={`About You, step ${progress.current} of ${progress.total}`}
                  color="tertiary">
                  {`About You · ${progress.current} of ${progress.total}`}
                </Caption1>
              )}
            </View>
            <View style={styles.spacer} />
          </View>
          {image !== undefined && (
            <Image contentFit="cover" source={image} style={[styles.image, { top: -top }, imageStyle]} />
          )}
        </View>
        {children}
      </View>
    </OnboardingBottomInsetProvider>
  );
}

/**
 * The picture is drawn after the header and positioned absolutely, so without the header's zIndex
 * it would cover the title and the back button.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    zIndex: 10,
  },
  backButton: { backgroundColor: dark ? colors.background.glass : colors.background.secondary },
  spacer: { height: BUTTON, width: BUTTON },
  middle: { alignItems: 'center', flex: 1 },
  centred: { textAlign: 'center' },
  image: { height: IMAGE_HEIGHT, left: 0, position: 'absolute', width: '100%' },
}));
