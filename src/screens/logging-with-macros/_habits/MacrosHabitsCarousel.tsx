import { type StyleProp, View, type ViewStyle } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { Layout } from '@/constants/Layout';
import { TideraPagerCarousel } from '@/design-system/pagers/TideraPagerCarousel';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import type { Macros } from '@/lib/macros/Macros';

import { HabitsPreview } from './HabitsPreview';

interface MacrosHabitsCarouselProps {
  /** Missing while they are not known. */
  macros?: Macros;
  /** Of the item that the member looks at. */
  previewMacros?: Macros;
  style?: StyleProp<ViewStyle>;
}

/** What is in the food, and on a second page what it does to the day's habits. It is as wide as the screen. */
export function MacrosHabitsCarousel({ macros, previewMacros, style }: MacrosHabitsCarouselProps) {
  const styles = createStyles(useTheme());
  return (
    <TideraPagerCarousel
      analyticsEventName="Macros Habits Carousel"
      persistenceKey="@macrosHabitsCarouselInitialOffset.v1:"
      style={[styles.carousel, style]}>
      <View style={styles.page}>
        <MacrosSummary macros={macros} type="tiled" />
      </View>
      <View style={[styles.page, styles.habits]}>
        <Eyebrow color="tertiary">Daily Habits Preview</Eyebrow>
        <HabitsPreview previewMacros={previewMacros} />
      </View>
    </TideraPagerCarousel>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  // Its hosts keep their own distance below.
  carousel: { marginBottom: 0 },
  page: {
    paddingBottom: spacing.s,
    paddingHorizontal: Layout.padding.screenHorizontal,
    width: Layout.screen.width,
  },
  habits: { alignItems: 'center', gap: spacing.s },
}));
