import { notifyManager } from '@tanstack/react-query';
import { useCallback, useMemo, useRef, useState } from 'react';

import type { EnergyAnswer } from '@/components/check-ins/CheckInResponseContextBottomModal';
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { findKnownResponse } from '@/data/check-ins/knownResponses';
import {
  useCreateCheckInResponseMutation,
  useUpdateCheckInResponseMutation,
} from '@/data/check-ins/useCheckInResponseMutations';
import { failureText } from '@/data/sync/failureText';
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
  const [savingIds, setSavingIds] = useState<readonly string[]>([]);
  const lastWrite = useRef<Promise<unknown>>(Promise.resolve());
  const { mutateAsync: create } = useCreateCheckInResponseMutation();
  const { mutateAsync: update } = useUpdateCheckInResponseMutation();

  const existing = todayResponses.find(
    (response) => response.scheduledCheckInId === selected?.scheduledCheckInId,
  );
  const existingDataForModal = useMemo(
    () => (existing ? { answer: existing.answer, context: existing.context } : null),
    [existing],
  );

  const openModal = useCallback(
    (checkIn: ConfiguredCheckIn) => {
      const { checkInId, content, isComplete, subType, title } = checkIn;
      const [question] = content;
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

  async function write(checkIn: ConfiguredCheckIn, answer: number, note: string | null) {
    const { checkInId, content, scheduledCheckInId, subType, title } = checkIn;
    const questionId = content[0]?.id ?? '';
    // An answer that was on its way when the sheet opened is changed, not given twice.
    const known = findKnownResponse(scheduledCheckInId);
    if (known) await update({ ...known, answer, context: note });
    else {
      const input = { checkInId, questionId, scheduledCheckInId, numericAnswer: answer, textAnswer: note };
      await create({ ...input, submittedAt: Date.now() });
    }
    posthogCapture(`Check Ins - Energy ${known ? 'Updated' : 'Created'} from List`, {
      checkInId,
      questionId,
      scheduledCheckInId,
      answer,
      hasContext: !!note,
      title,
      subType,
    });
    if (!known) onUserCompletedCheckIn();
    onWidgetCheckInEvent();
  }

  function save(checkIn: ConfiguredCheckIn, values: EnergyAnswer) {
    const { answer, context } = values;
    if (answer === undefined) return;
    const { scheduledCheckInId: id } = checkIn;
    setSavingIds((ids) => [...ids, id]);
    lastWrite.current = lastWrite.current
      .then(() => write(checkIn, answer, context?.trim() || null))
      .catch((error: unknown) => {
        logger.error('[EnergyCheckInModalState] Failed to save energy check-in', {
          error: failureText(error),
        });
        // The sheet has gone; what was entered there has not.
        const done = findKnownResponse(id) ? 'update' : 'save';
        alert('Error', `Failed to ${done} check-in. Please try again.`, [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Try again', onPress: () => save(checkIn, values) },
        ]);
      })
      .finally(() =>
        // Not before the row has heard of the answer, or it would blink.
        notifyManager.schedule(() => setSavingIds((ids) => ids.toSpliced(ids.indexOf(id), 1))),
      );
  }

  return {
    isModalVisible: openSheets.includes(SHEET),
    existingDataForModal,
    isCreateMode: !existing,
    /** The check-ins whose answer is on its way. */
    savingIds,
    openModal,
    closeModal: () => onModalStateChange(SHEET, false),
    handleSave: (values: EnergyAnswer) => selected && save(selected, values),
  };
}
