/*
 * Lays a clear button, and if asked for a restore button, over the top right corner of the
 * description field. The text belongs to the parent: both buttons only call `onChange` with the
 * new text and then send an analytics event. A button that can do nothing right now is dimmed but
 * still takes the press, and answers with an explanation.
 */
import { View } from 'react-native';

import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { alert } from '@/platform/alert';

interface DescriptionButtonsProps {
  description: string;
  /** Without one there is no button to bring it back. */
  previousDescription?: string;
  /**
   * Decides whether the button is drawn at all; whether it can act depends on the two
   * descriptions.
   */
  hasRestoreButton: boolean;
  /**
   * Changes only the wording of the explanation for the clear button.
   */
  isRecipeMode: boolean;
  onChange: (description: string) => void;
}

/** They stay in their place. One that has nothing to do tells what it is for. */
export function DescriptionButtons({
  description,
  previousDescription,
  hasRestoreButton,
  isRecipeMode,
  onChange,
}: DescriptionButtonsProps) {
  const styles = createStyles(useTheme());
  // The two are never true together. With "two eggs" in the field only clearing works; once the
  // field is empty, restoring works if there is a previous description. Restoring thus never
  // overwrites typed text. Spaces alone count as text and can be cleared.
  const canClear = description !== '';
  const canRestore = !canClear && !!previousDescription;

  function clear(): void {
    if (!canClear) {
      const [title, content] = isRecipeMode
        ? ['Clear Recipe Ingredients Description', 'description of the recipe ingredients']
        : ['Clear Meal Description', 'meal description'];
      return alert(title, `Once you have a ${content} entered, you can easily clear it using this button.`);
    }
    onChange('');
    posthogCaptureMacroTrackingEvent('AI Describe - Clear meal description button pressed');
  }

  function restore(): void {
    // Returning here also tells TypeScript that `previousDescription` is a string further down.
    if (!canRestore)
      return alert(
        'Restore Previous Description Button',
        'If AI gets anything wrong, you can easily bring back the previous description to tweak the wording using this button.',
      );
    onChange(previousDescription);
    posthogCaptureMacroTrackingEvent('AI Describe - Reset to previous meal description button pressed');
  }

  return (
    <View style={styles.column}>
      <IconOpacityButton
        accessibilityLabel="Clear description"
        buttonId="AIDescribe.ClearDescriptionButton"
        containerStyle={[styles.reach, !canClear && styles.idle]}
        iconProps={{ size: 20, style: styles.icon }}
        name="clear"
        onPress={clear}
        style={styles.button}
      />
      {hasRestoreButton && (
        <IconOpacityButton
          accessibilityLabel="Restore previous description"
          buttonId="AIDescribe.RestorePreviousDescriptionButton"
          containerStyle={[styles.reach, !canRestore && styles.idle]}
          iconProps={{ size: 24, style: styles.icon }}
          name="restore"
          onPress={restore}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * The padding of 6 widens the 32 point button to 44, and the margin of -6 takes that back from the
 * layout, so nothing moves. The gap of 12 is exactly two of these edges: the two areas meet but do
 * not overlap. Change the three numbers together.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  column: { gap: 12, position: 'absolute', right: 8, top: 12 },
  // The field beside them takes touches of its own, so they have to lie over it to be hit easily.
  reach: { margin: -6, padding: 6 },
  button: {
    alignItems: 'center',
    backgroundColor: colors.overlay,
    borderRadius: 16,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  idle: { opacity: 0.3 },
  icon: { color: colors.text.tertiary },
}));
