import { useCallback, useLayoutEffect, useRef, useState } from 'react';

import type { AskedQuestion } from '@/data/assistant/AskedQuestion';
import { findStoredAnswer } from '@/data/assistant/findStoredAnswer';
import { usePersistedValue } from '@/lib/persisted-state/usePersistedValue';
import { withTimeout } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';

interface Draft {
  /** What the member writes. It hides the questions below. */
  text: string;
  /** They were sent, oldest first, and no chat has shown their whole answer yet. */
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

const LONGEST_SEARCH_MS = 15_000;

const without = (questions: readonly AskedQuestion[], { id }: AskedQuestion) =>
  questions.filter((question) => question.id !== id);

/**
 * What the member writes in a chat. It stays on the phone until it is sent, and so do questions without an answer: the
 * chat that shows one has an empty field, any later one begins with it, unless it was answered after its chat had closed.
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
  const left = draft.text ? undefined : draft.kept.find(({ id }) => id !== unanswered?.id);
  /** No answer to them was found. */
  const [open, setOpen] = useState<readonly string[]>([]);
  const asked = left && open.includes(left.id) ? left : undefined;
  // Both run before the screen is drawn: a question that has just been answered must not flash up in the field.
  useLayoutEffect(() => {
    // One that this chat has just shown has its answer, and is let go below.
    if (!left || asked || left.id === last.current?.id) return;
    void withTimeout(findStoredAnswer(left), LONGEST_SEARCH_MS, 'No answer')
      .catch(() => undefined)
      .then((answer) => {
        if (answer) change(({ text, kept }) => ({ text, kept: without(kept, left) }));
        else setOpen((ids) => [...ids, left.id]);
      });
  }, [asked, change, left]);
  useLayoutEffect(() => {
    const ended = last.current;
    last.current = unanswered;
    if (unanswered) change(({ text, kept }) => ({ text, kept: [...without(kept, unanswered), unanswered] }));
    else if (ended) change(({ text, kept }) => ({ text, kept: without(kept, ended) }));
  }, [change, unanswered]);

  return {
    text: asked?.text ?? draft.text,
    asked,
    setText: (text: string) => change(({ kept }) => ({ text, kept: asked ? without(kept, asked) : kept })),
  };
}
