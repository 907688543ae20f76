/*
 * Shows a spinner while readings are being refreshed and otherwise a sensor icon whose colour
 * tells the state. With no state given it looks inactive.
 */
import { StyleSheet, View } from 'react-native';

import type { SensorState } from '@/data/sensors/standardStateGetter';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { useTheme } from '@/design-system/theme/useTheme';

interface SensorStatusIconProps {
  refreshing?: boolean;
  state?: SensorState;
}

/**
 * The values are names of text colours in the theme. The const assertion keeps them as literal
 * types, so that they can index the theme's colours.
 */
const COLORS = { active: 'accent', inactive: 'secondary', notConnected: 'warning' } as const;

/** Whether the member's sensor sends readings. */
export function SensorStatusIcon({ refreshing = false, state = 'inactive' }: SensorStatusIconProps) {
  const { text } = useTheme().colors;
  return (
    <View style={styles.frame}>
      {refreshing ? (
        <LoadingIndicator />
      ) : (
        <TideraIcon name="sensors" size={30} style={{ color: text[COLORS[state]] }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { borderRadius: 30, height: 30, width: 30 } });
