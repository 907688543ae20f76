/*
 * Gives a timeline card its frame: icon and title in the upper row, the caller's content below,
 * indented by the width of the icon. The whole is one pressable surface that reports the press for
 * analytics before it runs the caller's action. Spacing and surface come from the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/**
 * The card fills the height of its cell and does not set this itself.
 */
export const CARD_HEIGHT = 104;
/**
 * Also the width of the empty column under the icon, so an icon of another size would no longer
 * match the content's indent.
 */
export const ICON_SIZE = 32;

interface TimelineItemCardProps {
  itemType: 'anomaly' | 'checkIn' | 'entry' | 'insight' | 'sleep';
  /** Of `ICON_SIZE`. */
  icon: ReactNode;
  title: string;
  holdsControls?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of the cards below the glucose chart. Its content stands under the title. */
export function TimelineItemCard({
  itemType,
  icon,
  title,
  holdsControls,
  onPress,
  style,
  children,
}: TimelineItemCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // A press is reported even when no action was passed. The title goes along as it stands on the
  // card, with any time in it.
  const press = () => {
    posthogCapture('Horizontal timeline - item pressed', { itemType, title });
    onPress?.();
  };
  return (
    <PressableCard
      cardId={`timelineZone${itemType}`}
      containerStyle={styles.cell}
      glass={theme.dark}
      holdsControls={holdsControls}
      onPress={press}
      style={[styles.card, createTodayCardStyles(theme).lightCardSurface, style]}>
      <ControlFace style={styles.row}>
        {icon}
        <Headline
          adjustsFontSizeToFit // or the time at its end would be cut
          maxFontSizeMultiplier={1.1}
          minimumFontScale={0.7}
          numberOfLines={1}
          style={styles.title}>
          {title}
        </Headline>
      </ControlFace>
      <View style={[styles.row, styles.content]}>
        <View style={styles.underIcon} />
        <View style={styles.children}>{children}</View>
      </View>
    </PressableCard>
  );
}

/**
 * The flex on the lower row gives the content the height left under the title, where it is
 * centered.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  cell: { flex: 1 },
  card: { height: '100%', paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  row: { alignItems: 'center', flexDirection: 'row', overflow: 'hidden' },
  title: { flex: 1, marginLeft: spacing.s },
  content: { flex: 1 },
  underIcon: { maxWidth: ICON_SIZE, width: ICON_SIZE },
  children: { flex: 1, justifyContent: 'center' },
}));
