/*
 * Lays out a logged value with its unit on the left, the name of its kind beneath where there is
 * one, and the day on the right. Number and day text arrive or are formatted elsewhere; the unit
 * is passed separately because the log does not carry it.
 */
import { View } from 'react-native';

import { formatMeasurementValue } from '@/data/goals/goalMeasurements';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Title3 } from '@/design-system/typography/Title3';

import type { GoalMeasurementLog } from './GoalMeasurementLog';

/** One measurement of a goal, with its day. */
export function GoalLogRow({ log, unit }: { log: GoalMeasurementLog; unit: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <View>
        <View style={styles.value}>
          <Title3>{formatMeasurementValue(log.value, log.type)}</Title3>
          <Caption1 color="secondary" fontSize={16}>
            {unit}
          </Caption1>
        </View>
        {log.typeLabel && <Caption1 color="tertiary">{log.typeLabel}</Caption1>}
      </View>
      <Caption1 color="secondary" fontSize={14}>
        {log.formattedDate}
      </Caption1>
    </View>
  );
}

/**
 * The row pushes its two sides apart, while the value aligns on the baseline so that the smaller
 * unit sits level with the foot of the number.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: spacing.m,
    paddingVertical: spacing.m,
  },
  value: { alignItems: 'baseline', flexDirection: 'row', gap: 5 },
}));
