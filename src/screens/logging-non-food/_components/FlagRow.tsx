/*
 * Draws one line with a tick box, its label and a link that explains it. The row keeps no state of
 * its own: the tick comes in as a prop, and a press reports the opposite value to the owner, who
 * has to pass it back for the box to change.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { GuideCardLink } from '@/components/guide-cards/GuideCardLink';
import type { StaticGuideCard } from '@/content/staticGuideCards';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { CheckBox } from '@/design-system/inputs/CheckBox';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

interface FlagRowProps {
  label: string;
  isChecked: boolean;
  /**
   * Gets the value wanted after the press, not a mere signal to toggle. With `isChecked` true, a
   * press calls it with false.
   */
  onChange: (isChecked: boolean) => void;
  /** Tells what it does. */
  guide: StaticGuideCard;
}

/** Something to tick about the log. */
export const FlagRow = memo(function FlagRow({ guide, label, isChecked, onChange }: FlagRowProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <OpacityButton
        accessibilityLabel={label}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isChecked }}
        onPress={() => onChange(!isChecked)}
        style={styles.flag}>
        <CheckBox checked={isChecked} squared />
        <Callout color="secondary" maxFontSizeMultiplier={1.2}>
          {label}
        </Callout>
      </OpacityButton>
      <GuideCardLink card={guide} />
    </View>
  );
});

/**
 * Wrapping lets the guide link move below a long label. The minimum height keeps the press area at
 * 44 even if box and text are lower.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
  flag: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 44 },
}));
