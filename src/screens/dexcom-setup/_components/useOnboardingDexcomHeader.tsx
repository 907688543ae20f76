/*
 * Builds a transparent header with a white title and white buttons, and hands it to the screen.
 * The step decides whether there is a back button, and the presence of a handler decides about the
 * close button. The options are memoised, so callers should pass handlers that stay the same
 * between renders, or the header is built anew each time.
 */
import { useMemo } from 'react';

import { BackButton } from '@/design-system/buttons/BackButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Body } from '@/design-system/typography/Body';
import { HEADER_INSET } from '@/platform/headerInset';

const WHITE = { style: { color: 'white' } };

interface DexcomHeader {
  currentStep: number;
  onPressBack: () => void;
  /** Without it there is no close button. */
  onPressClose?: () => void;
}

/** The header over the pages of the set-up, which are dark in both themes. */
export function useOnboardingDexcomHeader({ currentStep, onPressBack, onPressClose }: DexcomHeader): void {
  // Steps count from 0. The memo depends on this boolean and not on the step, so going from step 3
  // to 4 does not by itself rebuild the options.
  const hasBackButton = currentStep > 0;
  const options = useMemo(
    () => ({
      ...transparentHeaderOptions,
      headerBackVisible: false,
      headerLeft: () =>
        hasBackButton && (
          <BackButton
            buttonId="dexcomOnboardingHeader.backButton"
            containerStyle={{ marginLeft: HEADER_INSET }}
            iconProps={WHITE}
            onPress={onPressBack}
          />
        ),
      headerTitle: () => (
        <Body accessibilityRole="header" color="white" style={{ letterSpacing: 0.22 }}>
          Dexcom Setup
        </Body>
      ),
      headerRight: () =>
        onPressClose && (
          <CloseButton
            buttonId="dexcomOnboardingHeader.closeButton"
            containerStyle={{ marginRight: HEADER_INSET }}
            iconProps={WHITE}
            onPress={onPressClose}
          />
        ),
    }),
    [hasBackButton, onPressBack, onPressClose],
  );
  useNewScreenHeaderStyle('', options);
}
