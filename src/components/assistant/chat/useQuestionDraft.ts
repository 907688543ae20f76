import { useEffect, useRef } from 'react';

import type { AskedQuestion } from '@/data/assistant/AskedQuestion';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';

interface Draft {
  text: string;
  /** It was sent, and nobody knows whether it was answered. */
  asked?: AskedQuestion;
}

/**
 * What the member writes in a chat. It stays on the phone until it is sent, and so does a question without an answer: the
 * chat that shows it has an empty field, any later one begins with it.
 */
export function useQuestionDraft(draftId: string, unanswered?: AskedQuestion) {
  const [draft, setDraft] = usePersistedOptionalPayload<Draft>(`questionDraft:${draftId}`);
  const last = useRef<AskedQuestion>(undefined);
  useEffect(() => {
    const ended = last.current;
    last.current = unanswered;
    if (unanswered) setDraft((stored) => stored ?? { text: unanswered.text, asked: unanswered });
    else if (ended) setDraft((stored) => (stored?.asked?.id === ended.id ? null : stored));
  }, [setDraft, unanswered]);

  const isInChat = draft?.asked !== undefined && draft.asked.id === unanswered?.id;
  return {
    text: draft && !isInChat ? draft.text : '',
    asked: isInChat ? undefined : draft?.asked,
    setText: (text: string) =>
      setDraft(text ? { text } : unanswered && { text: unanswered.text, asked: unanswered }),
  };
}
