/*
 * A bar for the bottom of a screen with a single save button. It holds no state: the screen
 * decides when to show it and passes in the saving flag and the action.
 */
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface SaveBarProps {
  buttonId: string;
  /**
   * Disables the button as well as changing its title, so a save under way cannot be started again
   * from here.
   */
  isSaving: boolean;
  onPress: () => void;
}

export function SaveBar({ buttonId, isSaving, onPress }: SaveBarProps) {
  const styles = createStyles(useTheme());
  return (
    <TideraContentView edges={['bottom']} style={styles.bar}>
      <TideraButton
        buttonId={buttonId}
        disabled={isSaving}
        onPress={onPress}
        title={isSaving ? 'Saving...' : 'Save Changes'}
      />
    </TideraContentView>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  bar: {
    ...pagePadding,
    backgroundColor: colors.background.primary,
    borderTopColor: colors.divider,
    borderTopWidth: 1,
  },
}));
