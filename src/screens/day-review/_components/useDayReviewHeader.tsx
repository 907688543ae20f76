/*
 * Fills the screen's header and guards the way out. Outside reorder mode it offers the edit and
 * share buttons, inside it a single "Done". The reordering state comes from the caller; this hook
 * only calls its handlers.
 */
import { type RefObject, useMemo } from 'react';
import type { View } from 'react-native';

import { ShareScreenshotButton } from '@/components/sharing/ShareScreenshotButton';
import { GlyphButton } from '@/design-system/buttons/GlyphButton';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { HeaderActions } from '@/design-system/headers/HeaderActions';
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { alert } from '@/platform/alert';

import type { useDayReviewReordering } from '../_order/useDayReviewReordering';

const recordShare = () => posthogCapture('Day Review - shared screenshot');

/** Offers to change the order of the sections and to share them, and lets no changed order be lost by a way back. */
export function useDayReviewHeader(
  {
    isReorderMode,
    userMadeChanges,
    handleReorderDone,
    handleToggleReorderMode,
  }: ReturnType<typeof useDayReviewReordering>,
  sharedViewRef: RefObject<View | null>,
): void {
  // Leaving waits for the answer: `leave` is called by "Discard" and "Save", while "Cancel" calls
  // nothing and so keeps the member here with her changes.
  const ask = (leave: () => void) =>
    alert('Save Changes?', 'You have unsaved changes to the section order. Would you like to save them?', [
      { text: 'Discard', style: 'destructive', onPress: leave },
      {
        text: 'Save',
        onPress: () => {
          // The same handler as "Done", and it goes first, so that the order is handed over before
          // the screen goes away.
          handleReorderDone();
          leave();
        },
      },
      { text: 'Cancel', style: 'cancel' },
    ]);
  // Asks only when both hold: a visit to reorder mode that moved nothing can be left without a
  // question.
  useLeaveGuard({ mustAsk: () => isReorderMode && userMadeChanges, ask });

  // Keeps the options the same object between renders, so the header changes only with the mode, a
  // handler or the shared view. `userMadeChanges` is no dependency because nothing drawn here
  // shows it.
  const header = useMemo(
    () => ({
      ...transparentHeaderOptions,
      headerRight: () => (
        <HeaderActions>
          {isReorderMode ? (
            <InlineTextButton buttonId="dayReview.reorder.done" label="Done" onPress={handleReorderDone} />
          ) : (
            <>
              <GlyphButton
                accessibilityLabel="Change the order"
                buttonId="dayReview.reorder.toggle"
                iconProps={{ size: 20 }}
                name="edit"
                onPress={handleToggleReorderMode}
              />
              <ShareScreenshotButton
                buttonId="dayReview.share"
                onSuccess={recordShare}
                sharedViewRef={sharedViewRef}
                title="Day Review"
              />
            </>
          )}
        </HeaderActions>
      ),
    }),
    [handleReorderDone, handleToggleReorderMode, isReorderMode, sharedViewRef],
  );
  useNewScreenHeaderStyle('Day Review', header);
}
