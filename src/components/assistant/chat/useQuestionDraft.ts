import { useEffect, useRef } from 'react';

import type { AskedQuestion } from '@/data/assistant/AskedQuestion';
import { usePersistedValue } from '@/lib/persisted-state/usePersistedValue';
import { AppStorage } from '@/lib/storage/AppStorage';

interface Draft {
  text: string;
  /** It was sent, and nobody knows whether it was answered. */
  asked?: AskedQuestion;
}

/** Earlier versions of the app kept the text alone. */
function decode(stored: unknown): Draft {
  const text = String(stored);
  return text.startsWith('{"text":') ? JSON.parse(text) : { text };
}
const FORM = { read: AppStorage.getString, decode, encode: JSON.stringify };

/**
 * What the member writes in a chat. It stays on the phone until it is sent, and so does a question without an answer: the
 * chat that shows it has an empty field, any later one begins with it.
 */
export function useQuestionDraft(draftId: string, unanswered?: AskedQuestion) {
  const [draft, setDraft] = usePersistedValue<Draft | null>(`questionDraft:${draftId}`, null, FORM);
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
