/*
 * Writes a metric value that may have several parts, such as 7 h and 30 min, in one row. The
 * caller chooses the component for the numbers, while the units are always small.
 */
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import type { MetricValue } from '@/components/trends/metricValues';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

interface MetricValueTextProps {
  values: readonly MetricValue[];
  /** Writes the numbers; their units stay small. */
  Number: ComponentType<{ children: ReactNode; color?: string; maxFontSizeMultiplier?: number }>;
}

/** The parts of a value on one line, or a dash when there is none. */
export function MetricValueText({ Number, values }: MetricValueTextProps) {
  const styles = createStyles(useTheme());
  if (!values.length)
    return (
      <Number color="tertiary" maxFontSizeMultiplier={1}>
        —
      </Number>
    );
  // A part's colour applies to its unit, not to its number. The parts have no identity of their
  // own, so their place serves as the key. Font scaling is held at 1 because the row does not
  // wrap.
  return (
    <View style={styles.row}>
      {values.map(({ color, displayValue, unit }, index) => (
        <View key={index} style={styles.part}>
          <Number maxFontSizeMultiplier={1}>{displayValue}</Number>
          {unit && (
            <Callout color={color ?? 'tertiary'} maxFontSizeMultiplier={1}>
              {unit}
            </Callout>
          )}
        </View>
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { columnGap: spacing.s, flexDirection: 'row' },
  part: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.xs },
}));
