/*
 * Pins a single button under a scrolling page, with a divider above it and room for the home
 * indicator below.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface FlowFooterProps {
  buttonId: string;
  title: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The way on, under a page that scrolls. */
export function FlowFooter(button: FlowFooterProps) {
  const theme = useTheme();
  // The inset is 0 on a device without a home indicator, and the large spacing then takes over.
  // The two are not added: an inset of 34 gives a padding of 34.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[createStyles(theme).footer, { paddingBottom: bottom || theme.spacing.l }]}>
      <TideraButton {...button} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  footer: {
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingTop: spacing.m,
  },
}));
