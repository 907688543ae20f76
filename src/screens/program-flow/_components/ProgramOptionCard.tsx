/*
 * Draws one program as a pressable card with icon, title, badges and description. The parent owns
 * the selection: the card reports a press through onSelect and shows what isSelected says.
 */
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { ProgramDefinition } from '@/data/programs/ProgramDefinition';
import { SelectionBorder } from '@/design-system/buttons/SelectionBorder';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';

import { ProgramBadge } from './ProgramBadge';

/**
 * The three flags are independent. The current program can also be the recommended one and then
 * carries both badges, whether or not it is selected.
 */
interface ProgramOptionCardProps {
  option: ProgramDefinition;
  isSelected: boolean;
  isCurrentProgram: boolean;
  isRecommendedProgram: boolean;
  /**
   * Takes no argument, so the parent has to bind the program to it.
   */
  onSelect: () => void;
}

export function ProgramOptionCard({
  option,
  isSelected,
  isCurrentProgram,
  isRecommendedProgram,
  onSelect,
}: ProgramOptionCardProps) {
  // Kept in a variable because both the styles and the radius of the selection border need it.
  const theme = useTheme();
  const styles = createStyles(theme);
  // A selection shows in the icon color and the border, and accessibilityState tells screen
  // readers the same.
  return (
    <PressableCard
      accessibilityState={{ selected: isSelected }}
      cardId={`programOption.${option.id}`}
      defaultPadding
      onPress={onSelect}
      style={styles.card}>
      <View style={styles.header}>
        <TideraCommunityIcon
          color={isSelected ? 'interactiveTint' : 'secondary'}
          name={option.icon}
          size={24}
        />
        <Title3 style={styles.title}>{option.title}</Title3>
        {isCurrentProgram && <ProgramBadge text="Current" />}
        {isRecommendedProgram && <ProgramBadge isAccent text="Recommended" />}
      </View>
      <Body color="secondary">{option.description}</Body>
      {isSelected && <SelectionBorder borderRadius={theme.borderRadii.lg} />}
    </PressableCard>
  );
}

/**
 * The shared card style is spread first and the gap added after it, so this gap applies even if
 * the shared style has one. The title takes the free width and keeps the badges at the right edge.
 */
const createStyles = stylesFromTheme((theme) => ({
  card: { ...createProgramCardStyles(theme).card, gap: theme.spacing.s },
  header: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.s },
  title: { flex: 1 },
}));
