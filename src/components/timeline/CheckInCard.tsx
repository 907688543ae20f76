/*
 * Shows one answer as a row that can be pressed, swiped or held for a menu. A press reads the note
 * in a toast; swipe and menu meet in deleteBy and editBy, which differ only in the control they
 * report. Editing opens a sheet whose values go to save, and if the update fails they are kept in
 * unsaved and handed back to the sheet, so that the member need not enter them again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CheckInAnswer } from '@/components/check-ins/CheckInAnswer';
import {
  CheckInResponseContextBottomModal,
  type EnergyAnswer,
} from '@/components/check-ins/CheckInResponseContextBottomModal';
import { CheckInTypeIcon } from '@/components/check-ins/CheckInTypeIcon';
import { getDisplayableCheckInTypeName } from '@/data/check-ins/checkInKinds';
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import {
  useDeleteCheckInResponseMutation,
  useUpdateCheckInResponseMutation,
} from '@/data/check-ins/useCheckInResponseMutations';
import { timeInterval } from '@/data/entries/entryTexts';
import { CheckInType } from '@/data/gql/enums';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { SwipeableEditDeleteRow } from '@/design-system/lists/SwipeableEditDeleteRow';
import { TideraContextMenu } from '@/design-system/menus/TideraContextMenu';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/**
 * Only analytics use this; the action itself is the same for both controls.
 */
type Control = 'swipe' | 'context-menu';

/**
 * The menu's handler tells the two apart by title and treats whatever is not EDIT as a deletion,
 * so the titles must differ and a further action needs a branch of its own.
 */
const DELETE = { title: 'Delete', systemIcon: 'trash', destructive: true };
const EDIT = { title: 'Edit', systemIcon: 'pencil' };

/** An answer to a check-in in the day's list, where it can be deleted and a rating changed. */
export function CheckInCard({ checkInResponse: response }: { checkInResponse: CheckInResponse }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isTextLarge = useIsTextLarge();
  // A long day holds the sheet only where it has been asked for.
  const [isSheetVisible, setIsSheetVisible] = useState<boolean>();
  // Holds the values of a save that has failed, and is undefined otherwise. The sheet receives
  // them beside the stored answer, not in place of it.
  const [unsaved, setUnsaved] = useState<EnergyAnswer>();
  const { mutateAsync: remove } = useDeleteCheckInResponseMutation();
  const { mutateAsync: update } = useUpdateCheckInResponseMutation();
  const { answer, context, id, questionText, timestamp, type } = response;
  const name = getDisplayableCheckInTypeName(type);
  const time = timeInterval(timestamp);
  // Decides both ways into editing, the swipe and the menu, so that they offer the same. Other
  // types can only be deleted.
  const isEnergy = type === CheckInType.Energy;
  // Goes into analytics events only; the mutations are given the whole response.
  const request = { checkInResponseId: id, checkInResponseType: type };
  // By then the member may look at another day, without this card.
  const tellFailure = (doing: string) => () =>
    Toast.show({ type: 'error', text1: `Error ${doing} check-in.`, text2: 'Please try again later.' });

  const showNote = () => {
    // Reports whether there is a note, but not its text.
    const facts = { checkInResponseId: id, type, hasContext: !!context };
    posthogCapture('Check Ins - Card Pressed', facts);
    // Without a note the question is shown instead. The toast does not hide by itself, which is
    // why editBy has to hide it.
    Toast.show({ text1: `${name} check-in at ${time}`, text2: context || questionText, autoHide: false });
  };
  const deleteBy = (actionType: Control) => {
    // The event below is captured as soon as the removal has been started, without waiting for its
    // outcome. It counts uses of the control, including those whose removal fails.
    remove({ ...response, submittedAt: timestamp }).then(
      () => Toast.show({ text1: 'Check-in deleted.' }),
      tellFailure('deleting'),
    );
    posthogCapture('Check Ins - Card Delete Action Used', { ...request, actionType });
  };
  const editBy = (actionType: Control) => {
    Toast.hide(); // a note that was read would lie over the sheet
    posthogCapture('Check Ins - Card Edit Action Used', { ...request, actionType });
    // From the first edit on the state is a boolean and no longer undefined, so the sheet stays
    // mounted and closing only makes it invisible.
    setIsSheetVisible(true);
  };
  // A rating the sheet leaves out falls back to the stored one, but a note it leaves out is
  // cleared. With a stored rating of 3, a context of two spaces and no answer sends 3 and null,
  // since the trimmed text is empty.
  const save = (values: EnergyAnswer) =>
    void update({
      ...response,
      answer: values.answer ?? answer,
      context: values.context?.trim() || null,
    }).then(
      () => setUnsaved(undefined),
      () => {
        // Keeps the values as they were entered, before the note is trimmed, so the next edit
        // continues from them.
        setUnsaved(values);
        tellFailure('saving')();
      },
    );
  // Dismissing the sheet drops what an earlier failure left behind. A save that is still running
  // can fill unsaved again afterwards, because its rejection arrives later, and so a failed note
  // outlives the closed sheet.
  const closeSheet = () => {
    setIsSheetVisible(false);
    setUnsaved(undefined);
  };

  return (
    <>
      <SwipeableEditDeleteRow
        itemName={`${name} check-in`}
        onDeletePress={() => deleteBy('swipe')}
        onEditPress={
          isEnergy
            ? (row) => {
                // Slides the row back before the sheet opens, so that it is not found half open
                // once the sheet is gone.
                row.close();
                editBy('swipe');
              }
            : undefined
        }>
        <TideraContextMenu
          actions={isEnergy ? [EDIT, DELETE] : [DELETE]}
          buttonId={`CheckInResponseContextMenuPressable-${id}`}
          dropdownMenuMode={false}
          onPress={({ nativeEvent }) =>
            nativeEvent.name === EDIT.title ? editBy('context-menu') : deleteBy('context-menu')
          }>
          <PressableCard
            cardId={`CheckInVerticalTimelineCard-${id}`}
            glass={theme.dark}
            highlightBorderRadius={0}
            onPress={showNote}
            style={styles.card}>
            <View style={styles.row}>
              <View style={styles.icon}>
                <CheckInTypeIcon type={type} />
              </View>
              <View style={styles.texts}>
                <Headline numberOfLines={4}>{name} Check-in</Headline>
                <Footnote color="tertiary">{time}</Footnote>
                {!!context && (
                  <Footnote color="secondary" numberOfLines={2}>
                    {context}
                  </Footnote>
                )}
                {isTextLarge && <CheckInAnswer response={response} />}
              </View>
              {!isTextLarge && <CheckInAnswer response={response} style={styles.answer} />}
            </View>
          </PressableCard>
        </TideraContextMenu>
      </SwipeableEditDeleteRow>
      {isSheetVisible !== undefined && (
        <CheckInResponseContextBottomModal
          existingData={response}
          isVisible={isSheetVisible}
          onDismiss={closeSheet}
          onSave={save}
          unsaved={unsaved}
        />
      )}
    </>
  );
}

/**
 * In the dark theme the spread adds nothing and the card keeps the background of PressableCard,
 * which is asked for glass there.
 */
const createStyles = stylesFromTheme(({ dark, spacing }) => ({
  card: {
    paddingLeft: spacing.m,
    paddingRight: spacing.s,
    paddingVertical: spacing.s,
    // In the light theme the rows share one panel.
    ...(!dark && { backgroundColor: 'transparent', borderRadius: 0 }),
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, minHeight: 60 },
  icon: { alignItems: 'center', width: 32 },
  texts: { flex: 1, gap: spacing.xxs },
  answer: { alignSelf: 'center', maxWidth: 150 },
}));
