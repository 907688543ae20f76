/*
 * Lists the options of one question as buttons, with an optional title and helper text above and
 * free content below. It holds no selection: `selectedIds` decides which buttons look selected,
 * and a press only hands the option's id to `onSelect`. The caller must pass back new ids for
 * anything to change on screen.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { HealthProfileOption } from '@/data/health-profile/HealthProfileOption';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

import { OptionButton } from './OptionButton';

export interface HealthProfileOptionGroupProps {
  title?: string;
  helperText?: string;
  /**
   * Ids must be unique within the list, as they are both the React keys and part of the button
   * ids.
   */
  options: readonly HealthProfileOption[];
  /**
   * May hold none, one or several ids; ids that match no option have no effect.
   */
  selectedIds: readonly string[];
  onSelect: (id: string) => void;
  /**
   * Tightens the gaps and the margin below, and uses medium buttons instead of large ones.
   */
  compact?: boolean;
  /** Stands under the options. */
  children?: ReactNode;
}

/** The answers to one question, below one another. What a press does to the selection is up to the screen. */
export function HealthProfileOptionGroup({
  title,
  helperText,
  options,
  selectedIds,
  onSelect,
  compact = false,
  children,
}: HealthProfileOptionGroupProps) {
  const { spacing } = useTheme();
  const styles = createStyles(useTheme());
  return (
    <View style={{ gap: compact ? spacing.xs : spacing.s, marginBottom: compact ? spacing.m : spacing.xl }}>
      {!!title && (
        <Subhead accessibilityRole="header" color="primary">
          {title}
        </Subhead>
      )}
      {!!helperText && (
        <Body color="secondary" style={styles.helper}>
          {helperText}
        </Body>
      )}
      {options.map(({ id, label }) => (
        <OptionButton
          buttonId={`healthProfileOption.${id}`}
          isSelected={selectedIds.includes(id)}
          key={id}
          label={label}
          onPress={() => onSelect(id)}
          size={compact ? 'medium' : 'large'}
        />
      ))}
      {children}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ helper: { marginBottom: spacing.xs } }));
