/*
 * Shows hints about the meal's title and lets an existing meal with a title ask the AI for
 * another. A request takes the food names from the store, waits for the suggestion, and writes it
 * back only if the meal and its title are still those it started with. Otherwise the answer is
 * dropped without a message.
 */
import { Keyboard, View } from 'react-native';

import { useSuggestFoodLogTitle } from '@/components/food/useSuggestFoodLogTitle';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Caption1 } from '@/design-system/typography/Caption1';

/** What there is to know of the meal's title, and a new one from the AI for a saved meal. */
export function TitleNotes() {
  const styles = createStyles(useTheme());
  const mayBeOutdated = useLoggingWithMacrosState(({ derived }) => derived.titleMayBeOutdated);
  // The selector returns a boolean, so typing more letters into a title does not render this
  // component again on its account.
  const canRegenerate = useLoggingWithMacrosState(
    ({ derived, logTitle }) => !!logTitle && derived.mode === 'existing',
  );
  const isRegenerating = useLoggingWithMacrosState((state) => state.isAutoRegeneratingTitle);
  const updateLogTitle = useLoggingWithMacrosState((state) => state.updateLogTitle);
  const suggestion = useSuggestFoodLogTitle();

  async function regenerate(): Promise<void> {
    posthogCaptureMacroTrackingEvent('Regenerate AI log title button pressed');
    // Taken at the moment of the press and kept for the comparison after the wait.
    const { draft, logFoodItems, logTitle } = useLoggingWithMacrosState.getState();
    // Foods without a name are dropped. If none is left, a toast explains it and no request is
    // sent.
    const names = logFoodItems.map(({ name }) => name).filter(Boolean);
    if (!names.length) return Toast.show({ text1: 'Add food items below to generate a title.' });
    // After a failure the member has been told.
    const title = await suggestion.mutateAsync(names).catch(() => null);
    // Has to be read again, as the values taken before the wait do not follow the store.
    const present = useLoggingWithMacrosState.getState();
    // Another meal may be open by then, or the member has written a title.
    if (!title || present.draft !== draft || present.logTitle !== logTitle) return;
    // isManualEdit is false so that the store can tell this title from a typed one, for which
    // LogTitleAndImage passes no such option.
    updateLogTitle(title, { isManualEdit: false });
    Keyboard.dismiss();
  }

  // Waits for this component's own request or for a regeneration that the store reports, so a
  // second one cannot be started from here meanwhile.
  const isWaiting = suggestion.isPending || isRegenerating;
  return (
    <View style={styles.notes}>
      {mayBeOutdated && (
        <Caption1 color="tertiary">
          The food items changed, so this title may no longer describe your meal.
        </Caption1>
      )}
      {canRegenerate ? (
        <TideraButton
          buttonId="LogReview.RegenerateAITitle"
          containerStyle={styles.button}
          disabled={isWaiting}
          onPress={() => void regenerate()}
          size="small"
          title={isWaiting ? 'Generating…' : 'Regenerate title with AI'}
          type="tinted"
        />
      ) : (
        <Caption1 color="tertiary">
          If a title is not specified, AI will create one automatically based on the food items below after
          saving.
        </Caption1>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  notes: { gap: spacing.s, marginTop: 12 },
  button: { alignSelf: 'center' },
}));
