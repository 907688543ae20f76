/*
 * Lets the energy sheet close at once while its answer is written in the background. handleSave
 * passes the selected check-in to save, which marks it as saving, writes it and, on failure, keeps
 * the values under that check-in's id and offers another try. Visibility is not held here but read
 * from the caller's list of open sheets. Since saving works on the check-in it was given and not
 * on the current selection, the member may open another one meanwhile.
 */
import { notifyManager } from '@tanstack/react-query';
import { useCallback, useMemo, useState } from 'react';

import type { EnergyAnswer } from '@/components/check-ins/CheckInResponseContextBottomModal';
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { type ConfiguredCheckIn, getAnswerTime } from '@/data/check-ins/ConfiguredCheckIn';
import { useCreateCheckInResponseMutation } from '@/data/check-ins/useCheckInResponseMutations';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

const SHEET = 'energy';

interface EnergyCheckIn {
  openSheets: readonly string[];
  onModalStateChange: (sheet: string, isOpen: boolean) => void;
  todayResponses: readonly CheckInResponse[];
  onUserCompletedCheckIn: () => void;
  onWidgetCheckInEvent: () => void;
}

/** The sheet in which the member rates their energy, and the saving of what they enter there. */
export function useEnergyCheckInModalState({
  openSheets,
  onModalStateChange,
  todayResponses,
  onUserCompletedCheckIn,
  onWidgetCheckInEvent,
}: EnergyCheckIn) {
  // The selection outlives the closing: the sheet keeps its content while it slides away.
  const [selected, setSelected] = useState<ConfiguredCheckIn>();
  // Keyed by scheduledCheckInId, so that a failure for one check-in does not show in another's
  // sheet. An undefined entry means that there is nothing to restore.
  const [unsaved, setUnsaved] = useState<Readonly<Record<string, EnergyAnswer | undefined>>>({});
  // An id stands here once per running save. If a check-in is saved twice in quick succession, the
  // first to finish takes out one entry and the row still counts as saving until the second is
  // through.
  const [savingIds, setSavingIds] = useState<readonly string[]>([]);
  const keepUnsaved = (id: string, values?: EnergyAnswer) =>
    setUnsaved((others) => ({ ...others, [id]: values }));
  const { mutateAsync: create } = useCreateCheckInResponseMutation();

  const existing = todayResponses.find(
    (response) => response.scheduledCheckInId === selected?.scheduledCheckInId,
  );
  // Keeps the same object until the stored response changes, so that other renders do not look
  // like new data to the sheet.
  const existingDataForModal = useMemo(
    () => (existing ? { answer: existing.answer, context: existing.context } : null),
    [existing],
  );

  const openModal = useCallback(
    (checkIn: ConfiguredCheckIn) => {
      const { checkInId, content, isComplete, subType, title } = checkIn;
      const [question] = content;
      // Without a question there is nothing to rate, so neither the selection nor the sheet
      // changes.
      if (!question) return;
      setSelected(checkIn);
      onModalStateChange(SHEET, true);
      posthogCapture('Check Ins - Energy List Item Pressed', {
        checkInId,
        questionId: question.id,
        isAlreadyCompleted: isComplete,
        title,
        subType,
      });
    },
    [onModalStateChange],
  );

  // Sends one answer and reports it; a failure is thrown on to save. The note has three cases:
  // undefined is passed on as undefined, a blank one such as "  " becomes null, and " tired " is
  // sent as "tired".
  async function write(
    checkIn: ConfiguredCheckIn,
    answer: number,
    note: EnergyAnswer['context'],
    at: number,
  ) {
    const { checkInId, content, scheduledCheckInId, subType, title, type } = checkIn;
    const questionId = content[0]?.id ?? '';
    const input = { checkInId, questionId, scheduledCheckInId, submittedAt: at, type };
    // A note that the sheet has not shown, because it was on its way, stays as it is.
    const textAnswer = note === undefined ? undefined : note?.trim() || null;
    const { outcome } = await create({ ...input, numericAnswer: answer, textAnswer });
    // The backend's outcome decides this, not the local list of responses, which may lag behind.
    const isNew = outcome === 'created';
    posthogCapture(`Check Ins - Energy ${isNew ? 'Created' : 'Updated'} from List`, {
      checkInId,
      questionId,
      scheduledCheckInId,
      answer,
      hasContext: !!textAnswer,
      title,
      subType,
    });
    // Changing an earlier answer brings no thanks, but it does count as activity for the widget in
    // the next call.
    if (isNew) onUserCompletedCheckIn();
    onWidgetCheckInEvent();
  }

  // The time is fixed when the member first saves. A retry passes the same one along, so an answer
  // sent again ten minutes later still carries the original time.
  async function save(checkIn: ConfiguredCheckIn, values: EnergyAnswer, at = getAnswerTime(checkIn)) {
    const { answer, context } = values;
    if (answer === undefined) return;
    const { scheduledCheckInId: id } = checkIn;
    setSavingIds((ids) => [...ids, id]);
    try {
      await write(checkIn, answer, context, at);
      // Clears what an earlier failed try left behind, now that the answer is stored.
      keepUnsaved(id);
    } catch (error) {
      logger.error('[EnergyCheckInModalState] Failed to save energy check-in', { error: String(error) });
      // The sheet has gone; what was entered there has not.
      keepUnsaved(id, values);
      alert('Error', `Failed to ${existing ? 'update' : 'save'} check-in. Please try again.`, [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Try again', onPress: () => void save(checkIn, values, at) },
      ]);
    }
    // Not before the row has heard of the answer, or it would blink.
    notifyManager.schedule(() => setSavingIds((ids) => ids.toSpliced(ids.indexOf(id), 1)));
  }

  return {
    isModalVisible: openSheets.includes(SHEET),
    existingDataForModal,
    isCreateMode: !existing,
    unsaved: selected && unsaved[selected.scheduledCheckInId],
    /** The check-ins whose answer is on its way. */
    savingIds,
    openModal,
    closeModal() {
      // Closing discards a failed entry of the selected check-in. A save still running is not
      // stopped, and should it fail, it puts its values back afterwards.
      onModalStateChange(SHEET, false);
      if (selected) keepUnsaved(selected.scheduledCheckInId);
    },
    // Not awaited, so the sheet can close in the same moment; save deals with its own failures.
    handleSave: (values: EnergyAnswer) => selected && void save(selected, values),
  };
}
