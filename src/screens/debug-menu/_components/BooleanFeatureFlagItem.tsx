/*
 * One row for a flag that is on or off: its name and a switch. The row has no state; it shows
 * flagValue and reports a change together with the flag's name, so one onChange can serve all
 * rows.
 */
import { View } from 'react-native';

import { Switch } from '@/design-system/inputs/Switch';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import type { FlagKey } from '@/lib/feature-flags/flagFallbacks';

interface BooleanFeatureFlagItemProps {
  flagName: FlagKey;
  flagValue: boolean;
  onChange: (name: FlagKey, value: boolean) => void;
}

export function BooleanFeatureFlagItem({ flagName, flagValue, onChange }: BooleanFeatureFlagItemProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <Body style={styles.name}>{flagName}</Body>
      <Switch
        accessibilityLabel={flagName}
        onValueChange={(value) => onChange(flagName, value)}
        value={flagValue}
      />
    </View>
  );
}

/**
 * The name takes the width that the switch leaves, and minWidth 0 lets it shrink below its text.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, paddingVertical: spacing.sm },
  name: { flex: 1, minWidth: 0 },
}));
