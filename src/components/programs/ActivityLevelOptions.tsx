/*
 * Renders the shared list of activity levels as a radio group of cards. It keeps no choice of its
 * own: a press hands the id to the parent, and the card changes when the parent passes that id
 * back. The sheet and the full-page question both use it.
 */
import { View } from 'react-native';

import { ACTIVITY_LEVELS } from '@/data/programs/activityLevels';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { OptionCard } from './OptionCard';

/**
 * Looked up by level id, so a level added to ACTIVITY_LEVELS needs an icon here too. The const
 * assertion keeps the names as literals rather than plain strings.
 */
const ICONS = {
  sedentary: 'chair',
  lightly_active: 'directions-walk',
  moderately_active: 'directions-run',
  very_active: 'fitness-center',
  extra_active: 'construction',
} as const;

interface ActivityLevelOptionsProps {
  /**
   * Undefined, or an id that is not in the list, leaves all cards unchosen.
   */
  selectedLevel?: string;
  onSelectLevel: (id: string) => void;
}

/** The levels below one another, one of them chosen. */
export function ActivityLevelOptions({ selectedLevel, onSelectLevel }: ActivityLevelOptionsProps) {
  const styles = createStyles(useTheme());
  return (
    <View accessibilityRole="radiogroup" style={styles.options}>
      {ACTIVITY_LEVELS.map(({ id, title, description }) => (
        <OptionCard
          description={description}
          icon={
            <View style={styles.disc}>
              <TideraIcon
                color={id === selectedLevel ? 'interactiveTint' : 'secondary'}
                name={ICONS[id]}
                size={26}
              />
            </View>
          }
          isSelected={id === selectedLevel}
          key={id}
          onPress={() => onSelectLevel(id)}
          optionId={`activityLevel.${id}`}
          title={title}
        />
      ))}
    </View>
  );
}

/**
 * The radius is half of 44, which makes the disc a circle; the 26-point glyph leaves 9 points
 * around it.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  options: { gap: spacing.sm },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: 22,
    height: 44,
    justifyContent: 'center',
    width: 44,
  },
}));
