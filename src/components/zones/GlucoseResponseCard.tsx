/*
 * Frames any content as a raised card, with an optional title row, subtitle and menu. The caller
 * supplies the content and the menu items, each with its own handler; the card finds the handler
 * that belongs to the chosen action.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { ThreeDotMenuIcon } from '@/design-system/icons/ThreeDotMenuIcon';
import type { MenuAction } from '@/design-system/menus/MenuAction';
import { TideraContextMenu } from '@/design-system/menus/TideraContextMenu';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Headline } from '@/design-system/typography/Headline';

/**
 * The menu reports a choice by its title alone, so titles within one card must differ. With two
 * equal titles, the handler of the first would run for both.
 */
interface CardMenuItem extends MenuAction {
  onPress: () => void;
}

interface GlucoseResponseCardProps {
  cardId: string;
  title?: string;
  subtitle?: string;
  onPress?: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  menuItems?: readonly CardMenuItem[];
  /**
   * Stands beside the title, in the same row. Without a title and menu items that row is left out,
   * and the badge with it.
   */
  titleBadge?: ReactNode;
}

/** A section of a meal or a zone, under a title with what else can be done there. */
export function GlucoseResponseCard({
  cardId,
  title,
  subtitle,
  onPress,
  children,
  style,
  menuItems = [],
  titleBadge,
}: GlucoseResponseCardProps) {
  const styles = createStyles(useTheme());
  // Menu items alone are enough for the title row, so a card without a title can still have a
  // menu. The caller's style comes after the card's padding and can replace it.
  return (
    <RaisedCard cardId={cardId} onPress={onPress} style={[styles.card, style]}>
      {(title || menuItems.length > 0) && (
        <View style={styles.titleRow}>
          <View style={styles.title}>
            <Headline accessibilityRole="header" color="primary">
              {title}
            </Headline>
            {titleBadge}
          </View>
          {menuItems.length > 0 && (
            <TideraContextMenu
              actions={menuItems}
              onPress={({ nativeEvent: { name } }) =>
                menuItems.find((item) => item.title === name)?.onPress()
              }>
              <ThreeDotMenuIcon size={26} />
            </TideraContextMenu>
          )}
        </View>
      )}
      {subtitle && <FootnoteStrong color="primary">{subtitle}</FootnoteStrong>}
      {children}
    </RaisedCard>
  );
}

/**
 * The title side may shrink, so a long title gives way to the menu icon instead of pushing it out
 * of the row.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { padding: spacing.m },
  titleRow: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  title: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: spacing.s },
}));
