import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { LogWithMacrosReviewWithHeader } from './_review/LogWithMacrosReviewWithHeader';

/** Builds a meal item by item. Its layers know the meal's store, not one another. */
export function DetailedLoggingWithMacros() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.screen}>
      <LogWithMacrosReviewWithHeader />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
