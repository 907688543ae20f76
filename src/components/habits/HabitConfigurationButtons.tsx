import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TideraButton, type TideraButtonProps } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

import { habitsCommonStyles } from './habitsCommonStyles';

interface HabitConfigurationButtonsProps {
  isSaving: boolean;
  /** The member has the habit already. */
  isActive: boolean;
  hasGoalChanged: boolean;
  /** What a new habit becomes; none when it has no place. */
  newHabit: 'loop' | 'secondary' | 'goal' | 'none';
  onSave: () => void;
  onKeep: () => void;
  onRemove?: () => void;
}

const NEW_HABIT_TITLES = {
  loop: 'Add Habit Loop',
  secondary: 'Add as Secondary Habit',
  goal: 'Set goal',
};

/** What can be done with a target, below its editor. */
export function HabitConfigurationButtons({
  isSaving,
  isActive,
  hasGoalChanged,
  newHabit,
  onSave,
  onKeep,
  onRemove,
}: HabitConfigurationButtonsProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isTextLarge = useIsTextLarge();
  const { bottom } = useSafeAreaInsets();
  const button = (id: string, props: TideraButtonProps) => (
    <TideraButton buttonId={`targetSelectionDetails.${id}`} size="medium" {...props} />
  );
  const save = (title: string) => button('setTargetButton', { title, onPress: onSave });

  function main() {
    if (isSaving) return button('savingButton', { title: 'Saving...', disabled: true });
    if (isActive && hasGoalChanged) return save('Save changes');
    if (isActive)
      return button('keepTargetButton', { title: onRemove ? 'Keep target' : 'Done', onPress: onKeep });
    if (newHabit === 'none')
      return button('goBackButton', { title: 'Go Back', type: 'grey', onPress: onKeep });
    return save(NEW_HABIT_TITLES[newHabit]);
  }
  return (
    <View
      style={[
        habitsCommonStyles(theme).detailsButtonsContainer,
        styles.buttons,
        isTextLarge && styles.stacked,
        { paddingBottom: bottom || theme.spacing.m },
      ]}>
      {main()}
      {isActive &&
        !isSaving &&
        onRemove &&
        button('notNow', { title: 'Remove', type: 'negative', onPress: onRemove })}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  buttons: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    justifyContent: 'center',
  },
  stacked: { flexDirection: 'column' },
}));
