import { HeaderBackButton } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { HEADER_INSET } from '@/platform/headerInset';

export const HEADER_BACK_BUTTON_LEFT_MARGIN = -8;

interface Header {
  title: string;
  defaultStackScreenOptions: NativeStackNavigationOptions;
  canGoBack: () => boolean;
  goBack: () => void;
  /** Shows a close button on a screen with nothing to go back to. */
  shouldFallbackToCloseButton?: boolean;
}

/** The header of a screen, for places that declare it without a hook. */
export const getScreenHeaderDefaultOptions = ({
  title,
  defaultStackScreenOptions,
  canGoBack,
  goBack,
  shouldFallbackToCloseButton = false,
}: Header): NativeStackNavigationOptions => ({
  ...defaultStackScreenOptions,
  title,
  headerTitle: title,
  // The own back button stands in its place.
  headerBackVisible: canGoBack() ? false : undefined,
  headerLeft(props) {
    if (props.canGoBack)
      return (
        <HeaderBackButton
          displayMode="minimal"
          testID="back"
          {...props}
          onPress={goBack}
          style={{ marginLeft: HEADER_BACK_BUTTON_LEFT_MARGIN + HEADER_INSET }}
        />
      );
    if (!shouldFallbackToCloseButton) return null;
    return (
      <CloseButton
        buttonId={`header[${title}].closeButton`}
        containerStyle={{ marginLeft: HEADER_INSET }}
        onPress={goBack}
      />
    );
  },
});
