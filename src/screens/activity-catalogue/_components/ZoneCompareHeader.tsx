/*
 * Shows a hint while nothing is picked, and otherwise the number of picked zones with buttons to
 * clear or compare them. The selection itself stays with the parent.
 */
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { MiniButton } from '@/design-system/buttons/MiniButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

interface ZoneCompareHeaderProps {
  numZones: number;
  onClear: () => void;
  onSubmit: () => void;
}

/** How many zones are picked, and the way to their comparison. */
export function ZoneCompareHeader({ numZones, onClear, onSubmit }: ZoneCompareHeaderProps) {
  const styles = createStyles(useTheme());
  // With 0 zones there is nothing to clear or compare, so both buttons are left out.
  if (!numZones)
    return (
      <View style={styles.bar}>
        <Callout>Select zones to compare</Callout>
      </View>
    );
  // A comparison needs two zones, so Compare is disabled at 1. The flexible empty view pushes it
  // to the far end of the bar.
  return (
    <View style={styles.bar}>
      <Callout>{`Selected (${numZones})`}</Callout>
      <InlineTextButton buttonId="zoneCompareHeader.clearButton" label="Clear" onPress={onClear} />
      <View style={styles.space} />
      <MiniButton disabled={numZones < 2} onPress={onSubmit} title="Compare" type="elevatedLow" />
    </View>
  );
}

/**
 * Both states share `bar`, and its minimum height helps keep the list below from jumping when the
 * first zone is picked.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 46,
    paddingHorizontal: Layout.padding.screenHorizontal,
  },
  space: { flex: 1 },
}));
