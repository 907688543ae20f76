import { View } from 'react-native';

import type { HealthProfileOption } from '@/data/health-profile/HealthProfileOption';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

export interface HealthProfileOptionGroupProps {
  title?: string;
  helperText?: string;
  options: readonly HealthProfileOption[];
  selectedIds: readonly string[];
  onSelect: (id: string) => void;
  compact?: boolean;
}

const renderCheck = () => <TideraCommunityIcon color="interactiveTint" name="check" />;
const renderNothing = () => <View />;

/** The answers to one question, below one another. What a press does to the selection is up to the screen. */
export function HealthProfileOptionGroup({
  title,
  helperText,
  options,
  selectedIds,
  onSelect,
  compact = false,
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
      {options.map(({ id, label }) => {
        const isSelected = selectedIds.includes(id);
        return (
          <TideraButton
            buttonId={`healthProfileOption.${id}`}
            // A swipe that begins on an answer scrolls.
            disallowInterruption={false}
            key={id}
            onPress={() => onSelect(id)}
            renderRightComponent={isSelected ? renderCheck : renderNothing}
            selected={isSelected}
            size={compact ? 'medium' : 'large'}
            title={label}
            type={isSelected ? 'tinted' : 'grey'}
          />
        );
      })}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ helper: { marginBottom: spacing.xs } }));
