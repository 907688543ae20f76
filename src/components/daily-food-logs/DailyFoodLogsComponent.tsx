/*
 * Frames a day's food logs as a page with a title and a close button above the content. It loads
 * nothing itself: the props go on unchanged to `DailyFoodLogsContent`, and closing is left to the
 * takeover around it.
 */
import { View } from 'react-native';

import { useCloseTakeover } from '@/components/takeover/TakeoverContext';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import { DailyFoodLogsContent, type DailyFoodLogsProps } from './DailyFoodLogsContent';

/** A day's meals over Today, with a way back. */
export function DailyFoodLogsComponent(props: DailyFoodLogsProps) {
  const styles = createStyles(useTheme());
  // `useCloseTakeover()` is called here during render, as a hook has to be; the function it
  // returns is what the press runs.
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Subhead accessibilityRole="header" pointerEvents="none" style={styles.title}>
          Daily Macros
        </Subhead>
        <GlassCloseButton buttonId="DailyFoodLogs.CloseButton" onPress={useCloseTakeover()} />
      </View>
      <DailyFoodLogsContent {...props} />
    </View>
  );
}

/**
 * The title spans the header from edge to edge, outside the row's layout, so it is centred on the
 * page and not on the space beside the button. `pointerEvents` is "none" there to keep it from
 * taking touches.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  page: { flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingLeft: spacing.ml,
    paddingRight: spacing.sm,
    paddingVertical: spacing.s,
  },
  title: { left: 0, position: 'absolute', right: 0, textAlign: 'center' },
}));
