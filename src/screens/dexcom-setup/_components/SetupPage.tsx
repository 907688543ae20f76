/*
 * Lays out one page whose words fill the height that the buttons below them leave free. The button
 * area reports its own size through onLayout, that size goes into state, and the state sets the
 * height of the text container and the width handed to the picture. A page is therefore rendered
 * at least twice: first with zeros, then with the measured size.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { createSharedThemedStyles } from '@/components/onboarding-pages/createSharedThemedStyles';
import { OnboardingBody } from '@/components/onboarding-pages/OnboardingBody';
import { OnboardingButton } from '@/components/onboarding-pages/OnboardingButton';
import { OnboardingButtonContainer } from '@/components/onboarding-pages/OnboardingButtonContainer';
import { OnboardingHeader } from '@/components/onboarding-pages/OnboardingHeader';
import { OnboardingScreenContainer } from '@/components/onboarding-pages/OnboardingScreenContainer';
import { useOnboardingScreenHeight } from '@/components/onboarding-pages/useOnboardingScreenHeight';
import { MiniButton } from '@/design-system/buttons/MiniButton';
import { useTheme } from '@/design-system/theme/useTheme';

const WHITE_TEXT = { default: { textColor: 'white' } };

interface SetupPageProps {
  title: string;
  text: string;
  titleColor?: string;
  textColor?: string;
  /** Stands above the title; it is told how wide the page is. */
  renderPicture?: (width: number) => ReactNode;
  /**
   * Spread last onto the button, so a borderRadius, containerStyle or textStyle given here
   * replaces the page's own.
   */
  button: ComponentProps<typeof OnboardingButton>;
  /**
   * Without it the second button is left out, and the measured area holds just the main one.
   */
  onNotYet?: () => void;
}

/** One page of the set-up: a few words above a button. */
export function SetupPage({
  button,
  onNotYet,
  renderPicture,
  text,
  textColor,
  title,
  titleColor,
}: SetupPageProps) {
  const shared = createSharedThemedStyles(useTheme());
  const availableHeight = useOnboardingScreenHeight();
  // Both are 0 until the first layout, so renderPicture has to cope with a width of 0. With 700
  // available and buttons 120 high, the container goes from 700 to 580.
  const [buttons, setButtons] = useState({ height: 0, width: 0 });
  return (
    <View style={styles.page}>
      <OnboardingScreenContainer containerHeight={availableHeight - buttons.height} hasOnboardingHeader>
        {renderPicture?.(buttons.width)}
        <OnboardingHeader color={titleColor} style={shared.title}>
          {title}
        </OnboardingHeader>
        <OnboardingBody color={textColor} style={shared.body}>
          {text}
        </OnboardingBody>
      </OnboardingScreenContainer>
      <OnboardingButtonContainer onLayout={({ nativeEvent }) => setButtons(nativeEvent.layout)}>
        <OnboardingButton
          borderRadius={16}
          containerStyle={shared.primaryButton}
          textStyle={shared.primaryButtonText}
          {...button}
        />
        {onNotYet && (
          <MiniButton
            buttonConfig={WHITE_TEXT}
            onPress={onNotYet}
            style={shared.secondaryButton}
            textStyle={shared.secondaryButtonText}
            title="Not yet"
            type="lowest"
          />
        )}
      </OnboardingButtonContainer>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
