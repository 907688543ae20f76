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

const NO_IDS: readonly string[] = [];
const LONGEST_SEARCH_MS = 15_000;

const without = (questions: readonly AskedQuestion[], { id }: AskedQuestion) =>
  questions.filter((question) => question.id !== id);

/**
 * What the member writes in a chat. It stays on the phone until it is sent, and so do questions without an answer: the
 * chat that shows one has an empty field, any later one begins with it, unless it was answered after its chat had closed.
 */
export function useQuestionDraft(draftId: string, isVisible: boolean, unanswered?: AskedQuestion) {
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
  /** No answer to them was found since the chat has come into view. */
  const [open, setOpen] = useState(NO_IDS);
  const asked = left && open.includes(left.id) ? left : undefined;
  // While this chat was hidden, another one can have brought the answer.
  useLayoutEffect(() => {
    if (isVisible) setOpen(NO_IDS);
  }, [isVisible]);
  // All run before the screen is drawn: a question that has just been answered must not flash up in the field.
  useLayoutEffect(() => {
    // One that this chat has just shown has its answer, and is let go below.
    if (!isVisible || !left || asked || left.id === last.current?.id) return undefined;
    let isCurrent = true;
    void withTimeout(findStoredAnswer(left), LONGEST_SEARCH_MS, 'No answer')
      .catch(() => undefined)
      .then((answer) => {
        if (answer) change(({ text, kept }) => ({ text, kept: without(kept, left) }));
        else if (isCurrent) setOpen((ids) => [...ids, left.id]);
      });
    return () => void (isCurrent = false);
  }, [asked, change, isVisible, left]);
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
