/*
 * Draws one choice as a card with a title and an optional icon and description, marked when it is
 * selected. The selection belongs to the parent: a press calls onPress, and the card changes its
 * look when isSelected comes back different. Press feedback is separate from that, passing from
 * Control through usePressAnimation to the scale and the highlight.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { SelectionBorder } from '@/design-system/buttons/SelectionBorder';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

interface OptionCardProps {
  /**
   * Identifies the pressable element, so it should differ between the cards of a list.
   */
  optionId: string;
  /** A checkbox where several can be chosen. */
  accessibilityRole?: 'radio' | 'checkbox';
  title: string;
  description?: string;
  icon?: ReactNode;
  /**
   * Drives the check icon, the extra border and the stronger colour of the description. It is also
   * announced as both checked and selected, so the choice doesn't depend on sight.
   */
  isSelected: boolean;
  onPress: () => void;
}

/** One answer of several. */
export function OptionCard({
  accessibilityRole = 'radio',
  optionId,
  title,
  description,
  icon,
  isSelected,
  onPress,
}: OptionCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // One radius goes to the glass border, the press highlight and the selection border. With
  // different values their corners would not line up.
  const borderRadius = theme.borderRadii.lg;
  const { scaleStyle, onActiveStateChange, HighlightOverlay } = usePressAnimation({ borderRadius });
  return (
    <Animated.View style={scaleStyle}>
      <GlassBorder borderRadius={borderRadius}>
        <Control
          accessibilityRole={accessibilityRole}
          accessibilityState={{ checked: isSelected, selected: isSelected }}
          elementId={optionId}
          onActiveStateChange={onActiveStateChange}
          onPress={onPress}>
          <View style={styles.row}>
            {icon}
            <View style={styles.texts}>
              <Body fontWeight="600">{title}</Body>
              {description && <Subhead color={isSelected ? 'primary' : 'secondary'}>{description}</Subhead>}
            </View>
            {isSelected && <TideraIcon color="interactiveTint" name="check" size="small" />}
            <HighlightOverlay />
          </View>
        </Control>
        {isSelected && <SelectionBorder borderRadius={borderRadius} />}
      </GlassBorder>
    </Animated.View>
  );
}

/**
 * The texts take the free width, which keeps the check icon at the far edge. Without a description
 * the card still stands at least 60 high.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    flexDirection: 'row',
    gap: spacing.m,
    minHeight: 60,
    padding: spacing.m,
  },
  texts: { flex: 1, gap: spacing.xxs },
}));
