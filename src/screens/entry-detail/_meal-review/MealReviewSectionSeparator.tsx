import { View } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';

/** Keeps the sections of the meal review apart. */
export const MealReviewSectionSeparator = () => <View style={{ marginVertical: useTheme().spacing.s }} />;
