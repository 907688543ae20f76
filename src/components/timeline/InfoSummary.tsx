/*
 * Lays out pairs of value and label in one row with a thin line between neighbours, so three items
 * get two lines.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';

export interface InfoItem {
  /**
   * Also the React key of its cell, so a label may occur just once in a list.
   */
  label: string;
  /**
   * Printed as it stands and cut off after one line.
   */
  value: string;
}

/** A few figures side by side. */
export function InfoSummary({ items }: { items: readonly InfoItem[] }) {
  // Each cell is marked accessible, which makes a screen reader treat value and label as one
  // element.
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      {items.map(({ label, value }, index) => (
        <Fragment key={label}>
          {index > 0 && <View style={styles.divider} />}
          <View accessible style={styles.cell}>
            <Callout numberOfLines={1}>{value}</Callout>
            <Caption1 color="tertiary" numberOfLines={1}>
              {label}
            </Caption1>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * flexShrink lets the cells give way when the row is too narrow, and their texts are then
 * shortened.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  row: { alignItems: 'center', flexDirection: 'row' },
  cell: { alignItems: 'center', flexShrink: 1 },
  divider: { backgroundColor: colors.glassDivider, height: 20, marginHorizontal: 10, width: 1 },
}));
