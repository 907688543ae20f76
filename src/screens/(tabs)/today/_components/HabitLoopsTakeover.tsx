/*
 * Lays out the habits of a date as a scrolling page with a close button above it. The header sits
 * outside the scroll view, so the button stays in reach while the hero and the habit cards move.
 */
import { View } from 'react-native';

import { HabitsHero } from '@/components/habits/HabitsHero';
import { useCloseTakeover } from '@/components/takeover/TakeoverContext';
import { Layout } from '@/constants/Layout';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { HabitsPage } from './HabitsPage';

/** The selected "yyyy-MM-dd" day's habits, over the day. */
export function HabitLoopsTakeover({ date }: { date: string }) {
  const styles = createStyles(useTheme());
  // useCloseTakeover is called inside this JSX, which is allowed because nothing returns earlier.
  // An early return added above would break the order of hooks.
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <GlassCloseButton buttonId="HabitLoopsTakeover.CloseButton" onPress={useCloseTakeover()} />
      </View>
      <TideraScrollView contentContainerStyle={styles.content}>
        <HabitsHero date={date} />
        <HabitsPage date={date} />
      </TideraScrollView>
    </View>
  );
}

/**
 * flexGrow lets short content fill the scroll view's height, while longer content can still grow
 * past it and scroll.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  page: { flex: 1 },
  header: {
    alignItems: 'flex-end',
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingTop: spacing.s,
  },
  content: { flexGrow: 1, gap: spacing.l, paddingBottom: spacing.l },
}));
