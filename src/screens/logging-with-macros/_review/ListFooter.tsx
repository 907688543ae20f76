/*
 * Offers deletion at the end of the meal review, for meals that already exist. A press only opens
 * a confirmation; confirming hands the mutation to the store's deleteLog. When the mutation
 * succeeds, the saving flag is cleared, leaving is allowed and the screen closes, in that order.
 */
import { useNavigation } from '@react-navigation/native';

import { useDeleteFoodLogWithMacros } from '@/components/food/useDeleteFoodLogWithMacros';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { alert } from '@/platform/alert';

import { markDetailedLoggingDiscardNavigationPending } from '../_utils/leaveRules';

/** Deletes a saved meal. */
export function ListFooter() {
  const styles = createStyles(useTheme());
  const isExisting = useLoggingWithMacrosState(({ derived }) => derived.mode === 'existing');
  const deleteLog = useLoggingWithMacrosState((state) => state.deleteLog);
  const { goBack } = useNavigation();
  // Not run from here directly: the store's deleteLog receives it and starts it.
  const mutation = useDeleteFoodLogWithMacros({
    onSuccess() {
      // The screen does not close while this is set, and the store ends it only later.
      useLoggingWithMacrosState.setState({ isSavingLog: false });
      // Has to precede goBack, so that the leave guard already knows of the permission when
      // navigation begins.
      markDetailedLoggingDiscardNavigationPending();
      goBack();
    },
  });
  // Stands after all the hooks, which must run in the same order on each render.
  if (!isExisting) return null;

  // The rejection is swallowed in the delete action because nobody awaits it; otherwise it would
  // surface as an unhandled one.
  const confirm = () =>
    alert('Delete Meal', 'Are you sure you want to delete this meal? It cannot be undone.', [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'Yes, Delete',
        style: 'destructive',
        // The mutation has told of a failure.
        onPress: () => void deleteLog(mutation).catch(() => {}),
      },
    ]);
  return (
    <TideraButton
      buttonId="LogReview.DeleteLog"
      containerStyle={styles.button}
      onPress={confirm}
      size="small"
      textStyle={styles.text}
      title="Delete log"
      type="negative"
    />
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  button: { marginHorizontal: 60, marginTop: 40 },
  text: { color: colors.text.accent },
}));
