import { useCallback, useEffect, useRef } from 'react';

import type { AskedQuestion } from '@/data/assistant/AskedQuestion';
import { usePersistedValue } from '@/lib/persisted-state/usePersistedValue';
import { AppStorage } from '@/lib/storage/AppStorage';

interface Draft {
  /** What the member writes. It hides the questions below. */
  text: string;
  /** They were sent, oldest first, and nobody knows whether they were answered. */
  kept: readonly AskedQuestion[];
}
const NOTHING: Draft = { text: '', kept: [] };

/** Earlier versions of the app kept the text alone, or one question with it. */
function decode(stored: unknown): Draft {
  const text = String(stored);
  if (!text.startsWith('{"text":')) return { text, kept: [] };
  const { asked, ...draft } = JSON.parse(text);
  return asked ? { text: '', kept: [asked] } : { ...NOTHING, ...draft };
}
const FORM = { read: AppStorage.getString, decode, encode: JSON.stringify };

const without = (questions: readonly AskedQuestion[], { id }: AskedQuestion) =>
  questions.filter((question) => question.id !== id);

/**
 * What the member writes in a chat. It stays on the phone until it is sent, and so do questions without an answer: the
 * chat that shows one has an empty field, any later one begins with it.
 */
export function useQuestionDraft(draftId: string, unanswered?: AskedQuestion) {
  const [draft, setDraft] = usePersistedValue(`questionDraft:${draftId}`, NOTHING, FORM);
  const change = useCallback(
    (next: (draft: Draft) => Draft) =>
      setDraft((stored) => {
        const { kept, text } = next(stored);
        return text || kept.length ? { text, kept } : null;
      }),
    [setDraft],
  );
  const last = useRef<AskedQuestion>(undefined);
  useEffect(() => {
    const ended = last.current;
    last.current = unanswered;
    if (unanswered) change(({ text, kept }) => ({ text, kept: [...without(kept, unanswered), unanswered] }));
    else if (ended) change(({ text, kept }) => ({ text, kept: without(kept, ended) }));
  }, [change, unanswered]);

  const asked = draft.text ? undefined : draft.kept.find(({ id }) => id !== unanswered?.id);
  return {
    text: asked?.text ?? draft.text,
    asked,
    setText: (text: string) => change(({ kept }) => ({ text, kept: asked ? without(kept, asked) : kept })),
  };
}
