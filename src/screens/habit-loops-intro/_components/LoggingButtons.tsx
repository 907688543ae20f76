/*
 * Draws a row of emoji buttons that the member taps to log something in the introduction. Each tap
 * gives a haptic and then tells the caller, who decides what it adds. Nothing is remembered here,
 * so the buttons can be tapped again and again.
 */
import { View } from 'react-native';

import type { LogItem } from '@/data/habit-targets/habitLoopsContext';
import { GlassButton } from '@/design-system/buttons/GlassButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { TideraText } from '@/design-system/typography/TideraText';
import { mediumHaptic } from '@/lib/haptics';

/**
 * Stands in when the caller passes no items of its own. An empty list is not replaced: it leaves
 * the title without buttons.
 */
const FOODS: readonly LogItem[] = [
  { emoji: '🫘', name: 'Beans' },
  { emoji: '🥑', name: 'Avocado' },
  { emoji: '🐟', name: 'Fish' },
];

interface LoggingButtonsProps {
  logItems?: readonly LogItem[];
  /**
   * Gets no argument, so the caller learns that something was logged but not which item. All
   * buttons therefore count the same.
   */
  onLogItem: () => void;
}

/** Lets the member try how a log fills the loop. */
export function LoggingButtons({ logItems = FOODS, onLogItem }: LoggingButtonsProps) {
  const styles = createStyles(useTheme());
  const log = () => {
    mediumHaptic();
    onLogItem();
  };
  // The name serves as React key, accessibility label and end of the button id, so names must be
  // unique within one list.
  return (
    <View style={styles.block}>
      <Footnote color="secondary" style={styles.title}>
        TAP TO LOG ITEMS
      </Footnote>
      <View style={styles.row}>
        {logItems.map(({ emoji, name }) => (
          <GlassButton
            accessibilityLabel={name}
            buttonId={`habitLoopsOnboarding.log.${name}`}
            key={name}
            onPress={log}
            style={styles.button}>
            <TideraText allowFontScaling={false} style={styles.emoji}>
              {emoji}
            </TideraText>
          </GlassButton>
        ))}
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  block: { alignItems: 'center', gap: spacing.sm },
  title: { fontWeight: '600', letterSpacing: 1 },
  row: { flexDirection: 'row', gap: spacing.m },
  button: {
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: 12,
    borderWidth: 1,
    minWidth: 80,
    padding: spacing.sm,
  },
  emoji: { fontSize: 24, lineHeight: 28, textAlign: 'center' },
}));
