/*
 * A tappable row made from one debug item, with icon and title. The title also forms the buttonId,
 * so renaming an item changes its id too. The void drops whatever the item's onPress returns, a
 * promise included, so the button gets nothing back.
 */
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import type { DebugItem } from '../_data/useDebugMenuItems';

export function DebugMenuItem({ title, iconName, onPress }: DebugItem) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton buttonId={`debugMenu.${title}`} onPress={() => void onPress()} style={styles.row}>
      <TideraIcon name={iconName} />
      <Callout style={styles.title}>{title}</Callout>
    </OpacityButton>
  );
}

/**
 * minHeight is a floor and not a fixed height, so a title that wraps makes the row taller.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    minHeight: 52,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.s,
  },
  title: { flex: 1 },
}));
