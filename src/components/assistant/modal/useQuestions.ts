import { useCallback, useEffect, useState } from 'react';

interface Questions {
  /** Asked as soon as the chat opens. */
  first?: string | null;
  /** The member has agreed, and no other answer is awaited. */
  canSend: boolean;
  /** Ends with the answer. */
  send: (text: string) => Promise<unknown>;
  onAsk: () => void;
}

/** Keeps what the member asks until it may go out, and sends one question after the other. */
export function useQuestions({ first, canSend, send, onAsk }: Questions) {
  const [waiting, setWaiting] = useState<readonly string[]>(first ? [first] : []);
  const [isSending, setIsSending] = useState(false);
  useEffect(() => {
    const [next, ...others] = waiting;
    if (!canSend || isSending || next === undefined) return;
    setWaiting(others);
    setIsSending(true);
    void send(next).finally(() => setIsSending(false));
  }, [canSend, isSending, send, waiting]);
  const ask = useCallback(
    (text: string) => {
      onAsk();
      setWaiting((before) => [...before, text]);
    },
    [onAsk],
  );
  return { ask, waiting, isAsking: isSending || waiting.length > 0 };
}
