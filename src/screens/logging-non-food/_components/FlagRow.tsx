import { memo } from 'react';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { CheckBox } from '@/design-system/inputs/CheckBox';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

interface FlagRowProps {
  label: string;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

/** Something to tick about the log. */
export const FlagRow = memo(function FlagRow({ label, isChecked, onChange }: FlagRowProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      accessibilityLabel={label}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChecked }}
      containerStyle={styles.reach}
      onPress={() => onChange(!isChecked)}
      style={styles.row}>
      <CheckBox checked={isChecked} squared />
      <Callout color="secondary" maxFontSizeMultiplier={1.2}>
        {label}
      </Callout>
    </OpacityButton>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  reach: { alignSelf: 'flex-start' },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 44 },
}));
