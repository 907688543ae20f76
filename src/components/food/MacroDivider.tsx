import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

export const MacroDivider = () => <View style={createStyles(useTheme()).divider} />;

const createStyles = stylesFromTheme(({ colors, dark }) => ({
  divider: {
    alignSelf: 'center',
    // In the light theme glass has the colour of the card on which the line stands.
    backgroundColor: dark ? colors.background.glass : colors.glassDivider,
    height: '60%',
    marginHorizontal: 10,
    width: 1,
  },
}));
