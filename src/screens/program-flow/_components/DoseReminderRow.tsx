/*
 * Shows a labelled switch for the dose reminder and leaves both the value and its storage to the
 * parent.
 */
import { View } from 'react-native';

import { Switch } from '@/design-system/inputs/Switch';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';

interface DoseReminderRowProps {
  isEnabled: boolean;
  /**
   * Gets the new state of the switch. The parent has to pass it back as isEnabled, because the row
   * keeps no state and would otherwise go on showing the old value.
   */
  onChange: (isEnabled: boolean) => void;
}

export function DoseReminderRow({ isEnabled, onChange }: DoseReminderRowProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Body fontWeight="600">Reminder</Body>
        <Footnote color="secondary">Get a push notification at this time.</Footnote>
      </View>
      <Switch accessibilityLabel="Reminder" onValueChange={onChange} value={isEnabled} />
    </View>
  );
}

/**
 * The texts take the free width, which keeps the switch at the right edge and lets the footnote
 * wrap.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  texts: { flex: 1 },
}));
