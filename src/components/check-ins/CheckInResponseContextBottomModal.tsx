/*
 * Edits one energy rating with its note and hands the result to the caller through `onSave`. Edits
 * live in `changes`, apart from the stored answer, and are laid over it on each render, so stored
 * data that arrives late fills only the fields not yet touched. Whether Save is enabled and what
 * closing asks are both worked out from that merged answer. Saving does not wait for an outcome;
 * an entry that failed comes back in through `unsaved` and seeds the next opening.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { NoteInput } from '@/design-system/inputs/NoteInput';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { useModalContentKeyboardAwareBottomInset } from '@/design-system/sheets/useModalContentKeyboardAwareBottomInset';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

import { SmileyCheckInResponseButtonGroup } from './SmileyCheckInResponseButtonGroup';

/** A rating from 1 to 5, and what the member noted beside it. */
export interface EnergyAnswer {
  answer?: number;
  context?: string | null;
}

interface CheckInResponseContextBottomModalProps {
  isVisible: boolean;
  onSave: (values: EnergyAnswer) => void;
  onDismiss: () => void;
  existingData?: EnergyAnswer | null;
  /** What was entered last time and could not be saved. The sheet opens with it. */
  unsaved?: EnergyAnswer;
  /** The check-in has no answer yet. */
  createMode?: boolean;
}

/**
 * A missing, null or blank note all become '', so typing only spaces into an empty note does not
 * count as a change. Likewise " ok " equals "ok".
 */
const noteOf = ({ context }: EnergyAnswer) => context?.trim() ?? '';

/** Takes the member's rating of their energy with an optional note, or changes it. The caller saves it. */
export function CheckInResponseContextBottomModal({
  isVisible,
  onSave,
  onDismiss,
  existingData = null,
  unsaved,
  createMode = false,
}: CheckInResponseContextBottomModalProps) {
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const aboveKeyboard = useModalContentKeyboardAwareBottomInset({ isVisible });
  // What the member has changed stands over what is stored, which may still be on its way when the sheet opens.
  const [changes, setChanges] = useState<EnergyAnswer>({});
  const [wasVisible, setWasVisible] = useState(false);
  // Setting state during render makes React render again at once, before the children. The
  // comparison with `wasVisible` lets this run once per opening or closing; without it the renders
  // would never end. Opening replaces the edits of the last time, while closing leaves them until
  // the next opening. `wasVisible` starts as false, so a sheet that is mounted open is seeded too.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setChanges(unsaved ?? {});
  }

  const stored = existingData ?? {};
  // Keys in `changes` win. Stored { answer: 3, context: 'a' } with changes { context: 'b' } gives
  // rating 3 and note 'b'.
  const values = { ...stored, ...changes };
  // Asks the stored answer, not the merged one: outside create mode the faces appear only when a
  // rating is already stored, and otherwise the sheet takes just a note.
  const showsRating = createMode || stored.answer !== undefined;
  // After a save that has failed nobody knows what is stored: all can be saved, also what it was before.
  const hasChanges = !!unsaved || values.answer !== stored.answer || noteOf(values) !== noteOf(stored);
  // Where the faces are shown, a note alone is not enough. In create mode, a note without a chosen
  // face gives `hasChanges` true but `canSave` false, which leads to the second prompt in `close`.
  const canSave = hasChanges && (!showsRating || values.answer !== undefined);
  const title = createMode
    ? 'Energy check-in'
    : showsRating
      ? 'Edit energy check-in'
      : 'Add optional context';

  // Passes on the whole merged answer, not just the edited fields, with the note untrimmed. The
  // analytics event carries only yes or no values, never the note's text. The sheet is dismissed
  // straight after `onSave`, whatever comes of the save.
  const save = () => {
    if (canSave) {
      onSave(values);
      posthogCapture('Check Ins - Context Modal Saved', {
        hasContext: !!noteOf(values),
        hasAnswer: values.answer !== undefined,
        isEdit: !!existingData,
      });
    }
    onDismiss();
  };
  // Backdrop presses and swipes end here, so that edits are not lost without a question. Discard
  // needs only `onDismiss`, since the next opening resets `changes`. "Keep editing" has no
  // handler: `isVisible` stays true and the edits remain.
  const close = () => {
    if (!hasChanges) return onDismiss();
    const discard = { text: 'Discard', style: 'destructive', onPress: onDismiss } as const;
    if (canSave)
      alert('Unsaved changes', 'Do you want to save this context?', [
        discard,
        { text: 'Save', onPress: save },
      ]);
    else
      alert('Unsaved changes', 'Choose how your energy is to save your note.', [
        discard,
        { text: 'Keep editing' },
      ]);
  };

  return (
    <BottomSheetModal
      avoidBottomUnsafeArea={false}
      isVisible={isVisible}
      onBackdropPress={close}
      onSwipeComplete={close}
      showTopSwipeBar>
      <Animated.View style={aboveKeyboard}>
        <View style={[styles.content, { paddingBottom: bottom }]}>
          <View style={styles.header}>
            <Title3 accessibilityRole="header">{title}</Title3>
            <TideraButton
              buttonId="save"
              disabled={!canSave}
              onPress={save}
              size="small"
              title="Save"
              type="filled"
            />
          </View>
          {showsRating && (
            <SmileyCheckInResponseButtonGroup
              onSelect={(answer) => setChanges((last) => ({ ...last, answer }))}
              selectedRating={values.answer}
              style={styles.ratings}
            />
          )}
          <NoteInput
            autoFocus={!createMode}
            onChangeText={(context) => setChanges((last) => ({ ...last, context }))}
            placeholder="Anything you want to note?"
            value={values.context ?? ''}
          />
        </View>
      </Animated.View>
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m, marginBottom: spacing.m, marginHorizontal: spacing.m, marginTop: spacing.s },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  ratings: { marginBottom: spacing.xs, marginTop: spacing.s },
}));
