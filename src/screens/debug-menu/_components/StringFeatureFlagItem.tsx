/*
 * A row for a flag that holds text, with the name above an input. It keeps no draft: each change
 * goes straight to onChange, so half-typed values and an empty string are passed on as well.
 */
import { View } from 'react-native';

import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import type { FlagKey } from '@/lib/feature-flags/flagFallbacks';

interface StringFeatureFlagItemProps {
  flagName: FlagKey;
  flagValue: string;
  onChange: (name: FlagKey, value: string) => void;
}

/**
 * Automatic capitals are off because they would alter the value being typed.
 */
export function StringFeatureFlagItem({ flagName, flagValue, onChange }: StringFeatureFlagItemProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.block}>
      <Body>{flagName}</Body>
      <TideraTextInput
        accessibilityLabel={flagName}
        autoCapitalize="none"
        inputId={`OverrideFeatureFlags.[${flagName}].input`}
        onChangeText={(value) => onChange(flagName, value)}
        value={flagValue}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  block: { gap: spacing.s, paddingVertical: spacing.sm },
}));
