import { notifyManager } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { type ConfiguredCheckIn, getAnswerTime } from '@/data/check-ins/ConfiguredCheckIn';
import {
  useCreateCheckInResponseMutation,
  useDeleteCheckInResponseMutation,
} from '@/data/check-ins/useCheckInResponseMutations';
import { logger } from '@/lib/instrumentation/logger';
import { alert } from '@/platform/alert';

interface CheckInToggle {
  checkIn: ConfiguredCheckIn;
  onTicked: (answer: { questionId: string; answer: number }) => void;
  onUnticked: () => void;
  /** What could not be saved or removed, as the member reads it. */
  name: string;
}

/** A tick is the question's highest answer, whatever its label. */
const getYesValue = ({ config }: ConfiguredCheckIn['content'][number]): number =>
  config?.options?.length ? Math.max(...config.options.map(({ value }) => value)) : 1;

/**
 * A check-in that is ticked off with one touch. It shows at once what the member wants; the backend follows, one write
 * after another, so that quick touches end in the last wish and never in two answers.
 */
export function useCheckInToggle({ checkIn, name, onTicked, onUnticked }: CheckInToggle) {
  const { checkInId, content, isComplete, scheduledCheckInId, type } = checkIn;
  const [wish, setWish] = useState<boolean | null>(null);
  const newestWish = useRef(isComplete);
  const isWriting = useRef(false);
  const { mutateAsync: create } = useCreateCheckInResponseMutation();
  const { mutateAsync: remove } = useDeleteCheckInResponseMutation();
  const isDone = wish ?? isComplete;

  const ask = () => {
    const [question] = content;
    if (!question) throw new Error('No content found for check-in');
    const submittedAt = getAnswerTime(checkIn);
    const asked = { checkInId, questionId: question.id, scheduledCheckInId, submittedAt, type };
    return { asked, answer: getYesValue(question) };
  };
  async function tick() {
    const { asked, answer } = ask();
    await create({ ...asked, numericAnswer: answer });
    onTicked({ questionId: asked.questionId, answer });
  }
  async function untick() {
    await remove(ask().asked);
    onUnticked();
  }

  async function follow(saved: boolean) {
    isWriting.current = true;
    let isSaved = saved;
    try {
      while (newestWish.current !== isSaved) {
        await (isSaved ? untick() : tick());
        isSaved = !isSaved;
      }
    } catch (error) {
      logger.error('[CheckInItem] Failed to change check-in', {
        scheduledCheckInId,
        error: String(error),
      });
      alert('Error', `Failed to ${isSaved ? 'remove' : 'save'} ${name}. Please try again.`);
    }
    isWriting.current = false;
    // Not before the row has heard what is stored, or it would blink.
    notifyManager.schedule(() => !isWriting.current && setWish(null));
  }

  const toggle = () => {
    newestWish.current = !isDone;
    setWish(!isDone);
    if (!isWriting.current) void follow(isDone);
  };
  return { isDone, toggle };
}
