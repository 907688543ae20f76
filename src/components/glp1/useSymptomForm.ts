/*
 * Keeps the symptoms and the note that a member enters, and saves them as a new answer or as a
 * change to an existing one. The form is filled from the existing answer when it becomes active,
 * and again when another answer loads, but only until the first edit. While she edits, the ticks
 * are a list of option values; for the backend they are packed into one number, the bitmask.
 */
import { useState } from 'react';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import {
  useCreateCheckInResponseMutation,
  useUpdateCheckInResponseMutation,
} from '@/data/check-ins/useCheckInResponseMutations';
import {
  decodeSideEffectBitmask,
  encodeSideEffectBitmask,
  getOptions,
  SIDE_EFFECT_OTHER_VALUE,
  toggleSideEffectSelection,
} from '@/data/glp1/glp1DoseAnswers';
import { normalizeNote } from '@/data/glp1/glp1SymptomTimeline';
import type { GLP1SymptomContext } from '@/data/glp1/useGLP1SymptomContext';
import { CheckInType } from '@/data/gql/enums';
import { getTimeOnDay } from '@/lib/dateHelper/getTimeOnDay';
import { logger } from '@/lib/instrumentation/logger';

import { useStepFailure } from './dose-check-in/useStepFailure';

interface SymptomForm {
  context: GLP1SymptomContext;
  /** The answer to change; without one a new answer is given. */
  existingResponse: CheckInResponse | null;
  isActive: boolean;
  day: string;
  /** Gets the labels of what was saved. */
  onSaved: (labels: string[]) => void;
  onUnchanged: () => void;
}

/** What the member ticks and notes. Once she has touched it, no load takes it away. */
export function useSymptomForm({
  context: { checkInId, scheduledCheckInId, symptomQuestion },
  existingResponse,
  isActive,
  day,
  onSaved,
  onUnchanged,
}: SymptomForm) {
  const options = getOptions(symptomQuestion);
  const read = () => ({
    selection: decodeSideEffectBitmask(existingResponse?.answer, options),
    note: existingResponse?.context ?? '',
  });
  const [entered, setEntered] = useState(read);
  const [seed, setSeed] = useState({ isActive, existingResponse, isEdited: false });
  const { failure, fail, forget } = useStepFailure<true>('Your symptoms could not be saved.');
  // Setting state during render makes React render again before anything is shown, so outdated
  // ticks do not flash up. The new seed makes this condition false the next time, which ends the
  // repetition.
  if (isActive !== seed.isActive || existingResponse !== seed.existingResponse) {
    // An edit counts only while the form stays active: a load in the midst of it keeps her ticks,
    // but closing and opening again starts from the stored answer.
    const isEdited = isActive && seed.isActive && seed.isEdited;
    setSeed({ isActive, existingResponse, isEdited });
    if (isActive && !isEdited) {
      setEntered(read());
      forget();
    }
  }
  const { mutateAsync: create, isPending: isCreating } = useCreateCheckInResponseMutation();
  const { mutateAsync: update, isPending: isUpdating } = useUpdateCheckInResponseMutation();

  const edit = (changes: Partial<typeof entered>) => {
    setEntered((last) => ({ ...last, ...changes }));
    setSeed((last) => ({ ...last, isEdited: true }));
    forget();
  };
  const { note, selection } = entered;
  const answer = encodeSideEffectBitmask(selection);
  const hasNote = selection.includes(SIDE_EFFECT_OTHER_VALUE);

  async function save() {
    // The note is sent only while the other option is ticked. Unticking leaves the text in state,
    // so ticking again brings it back.
    const textAnswer = hasNote ? normalizeNote(note) : null;
    forget();
    try {
      const type = CheckInType.Supplement;
      const asked = { checkInId, scheduledCheckInId, questionId: symptomQuestion.id, type };
      const given = { numericAnswer: answer, textAnswer, submittedAt: getTimeOnDay(day) };
      // A change carries over the remaining fields of the existing answer; the day sets the time
      // of a new answer only.
      const { outcome } = existingResponse
        ? await update({ ...existingResponse, answer, context: textAnswer })
        : await create({ ...asked, ...given });
      if (outcome === 'unchanged') return onUnchanged();
    } catch (error) {
      fail(true);
      logger.error('[GLP1SymptomLogStep] Failed to save GLP-1 symptom response', {
        error: String(error),
      });
      return;
    }
    // Labels come in the order of the options, not of the ticking: with options A, B and C,
    // ticking C and then A gives A, C.
    onSaved(options.flatMap(({ label, value }) => (selection.includes(value) ? label : [])));
  }

  return {
    options,
    selection,
    note,
    hasNote,
    hasSymptoms: answer !== 0,
    isFailed: failure !== null,
    isSaving: isCreating || isUpdating,
    toggle: (value: number) => edit({ selection: toggleSideEffectSelection(selection, value) }),
    changeNote: (text: string) => edit({ note: text }),
    forgetFailure: forget,
    save: () => void save(),
  };
}
