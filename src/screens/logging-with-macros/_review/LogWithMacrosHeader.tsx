import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

/** The meal's totals, and the ways out: to close and to save. */
export function LogWithMacrosHeader() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <CloseButton buttonId="LogReview.Close" onPress={goBack} />
      <Headline>New meal</Headline>
      <View style={styles.balance} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  header: {
    alignItems: 'center',
    backgroundColor: colors.background.primary,
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 106,
    paddingHorizontal: 12,
  },
  balance: { width: 24 },
}));
