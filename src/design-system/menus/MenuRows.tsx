/*
 * Turns a tree of menu actions into rows, group titles and dividing lines. MenuRows calls itself
 * for each action that has an `actions` array and hands the same `onChoose` down, so a choice at
 * any depth comes back as the action object itself. That array alone makes a group, even when it
 * is empty, and a group cannot be chosen. Icons go through a lookup by their system name, and a
 * name without a glyph leaves the text alone in its row.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { glyphForSystemIcon } from '@/design-system/icons/glyphForSystemIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';

import type { MenuAction } from './MenuAction';

/**
 * Fixed, so a long title cannot wrap. It shrinks to as little as 0.7 of its size and is cut off
 * after that.
 */
const MENU_ROW_HEIGHT = 48;
/** Shows by itself what is selected. */
const TICK = 'checkmark.circle.fill';

interface MenuRowsProps {
  actions: readonly MenuAction[];
  /**
   * Gets the action of a row and never that of a group.
   */
  onChoose: (action: MenuAction) => void;
}

/** The rows of a menu. Groups have lines around them and, unless they say otherwise, their title above. */
export function MenuRows({ actions, onChoose }: MenuRowsProps) {
  const styles = createStyles(useTheme());
  // A group draws the line above itself, unless it comes first, and one below only when a plain
  // row follows. Two neighbouring groups thus share one line: row, group, group, row has three
  // lines, one above each group and one below the second. Rows are keyed by `id` or else by title,
  // so rows of equal title in the same list need ids.
  return actions.map((action, index) =>
    action.actions ? (
      <Fragment key={action.title || index}>
        {index > 0 && <View style={styles.line} />}
        {action.title && !action.inlineChildren ? <GroupTitle action={action} /> : null}
        <MenuRows actions={action.actions} onChoose={onChoose} />
        {index < actions.length - 1 && !actions[index + 1]?.actions && <View style={styles.line} />}
      </Fragment>
    ) : (
      <MenuRow action={action} key={action.id ?? action.title} onPress={() => onChoose(action)} />
    ),
  );
}

/**
 * The title takes the free width, which pushes the glyph to the far end, where the rows below have
 * theirs.
 */
function GroupTitle({ action: { systemIcon = '', title } }: { action: MenuAction }) {
  const styles = createStyles(useTheme());
  const glyph = glyphForSystemIcon(systemIcon);
  return (
    <View style={styles.groupTitle}>
      <Caption1 color="tertiary" numberOfLines={1} style={styles.title}>
        {title}
      </Caption1>
      {glyph ? <TideraIcon color="tertiary" name={glyph} size={20} /> : null}
    </View>
  );
}

/**
 * One row, with its title first, then the tick and the glyph. The tick is left out when the
 * action's own icon already says that it is selected. A disabled row is dimmed and takes no press.
 */
function MenuRow({ action, onPress }: { action: MenuAction; onPress: () => void }) {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  const { title, systemIcon = '', selected, destructive, disabled, iconColor, titleColor } = action;
  const glyph = glyphForSystemIcon(systemIcon);
  // The fallback for both title and glyph, each of which can be overridden by itself. A
  // destructive action that sets only `iconColor` keeps its title in the negative colour.
  const color = destructive ? colors.text.negative : colors.text.primary;
  return (
    <PressableWithHighlight
      accessibilityLabel={title}
      accessibilityRole="menuitem"
      accessibilityState={{ selected }}
      disabled={disabled}
      onPress={onPress}
      pressableId={`menu.${title}`}
      style={[styles.row, disabled && styles.disabled]}>
      <>
        <Callout
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          numberOfLines={1}
          style={[styles.title, { color: titleColor ?? color }]}>
          {title}
        </Callout>
        {selected && systemIcon !== TICK ? (
          <TideraIcon name="check" size={20} style={{ color: colors.text.interactive }} />
        ) : null}
        {glyph ? <TideraIcon name={glyph} size={20} style={{ color: iconColor ?? color }} /> : null}
      </>
    </PressableWithHighlight>
  );
}

/**
 * Rows and group titles share side padding and gap, so that their texts and glyphs line up. Change
 * them together.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    height: MENU_ROW_HEIGHT,
    paddingHorizontal: spacing.m,
  },
  groupTitle: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.s,
  },
  title: { flex: 1 },
  disabled: { opacity: 0.4 },
  line: { backgroundColor: colors.divider, height: 1, marginVertical: spacing.xs },
}));
