import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GlassBackButton } from '@/design-system/buttons/GlassBackButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

interface TaskScreenProps {
  title?: string;
  children: ReactNode;
  /** Goes on. Without it there are no buttons. */
  onSubmit?: () => void;
  submitTitle?: string;
  isSubmitDisabled?: boolean;
  /** Without it the task cannot be left for later. */
  onSkip?: () => void;
  skipTitle?: string;
}

/** The frame of a set-up task: a way back, its title, what scrolls, and the buttons that lie over the end of it. */
export function TaskScreen(props: TaskScreenProps) {
  const { children, isSubmitDisabled, onSkip, onSubmit, title } = props;
  const { skipTitle = 'Skip', submitTitle = 'Next' } = props;
  const theme = useTheme();
  const styles = createStyles(theme);
  const { bottom, top } = useSafeAreaInsets();
  const { goBack } = useNavigation();
  const [barHeight, setBarHeight] = useState(0);
  const ground = theme.colors.background.primary;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <GlassBackButton buttonId="onboardingV2.backButton" onPress={goBack} />
        <Headline accessibilityRole="header" style={styles.title}>
          {title}
        </Headline>
        <View style={styles.spacer} />
      </View>
      <TideraScrollView contentContainerStyle={[styles.content, { paddingBottom: barHeight + bottom + 20 }]}>
        {children}
      </TideraScrollView>
      {onSubmit && (
        <View
          onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
          pointerEvents="box-none"
          style={[styles.bar, { paddingBottom: bottom + 16 }]}>
          <LinearGradient
            colors={[ground + HexOpacity.percent0, ground + HexOpacity.percent90, ground]}
            locations={[0, 0.4, 1]}
            pointerEvents="none"
            style={StyleSheet.absoluteFill}
          />
          {onSkip && (
            <TideraButton
              buttonId="onboardingV2Navigation.skipButton"
              containerStyle={styles.button}
              onPress={onSkip}
              title={skipTitle}
              type="tinted"
            />
          )}
          <TideraButton
            buttonId="onboardingV2Navigation.nextButton"
            containerStyle={styles.button}
            disabled={isSubmitDisabled}
            onPress={onSubmit}
            title={submitTitle}
          />
        </View>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  title: { flex: 1, textAlign: 'center' },
  spacer: { width: 44 },
  content: { gap: spacing.m, paddingHorizontal: spacing.l, paddingTop: spacing.m },
  bar: {
    bottom: 0,
    flexDirection: 'row',
    gap: spacing.sm,
    left: 0,
    paddingHorizontal: spacing.l,
    paddingTop: 28,
    position: 'absolute',
    right: 0,
  },
  button: { flex: 1 },
}));
