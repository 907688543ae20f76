import { useEffect, useState } from 'react';

import { logger } from '@/lib/instrumentation/logger';

/**
 * What `ask` answers for these arguments; undefined until then and after a failure, which is logged. While an
 * argument is missing nothing is asked. Once another one has come, an answer for the old one is dropped.
 * `ask` must stay the same function.
 */
export function useAnswer<A extends readonly unknown[], T>(
  ask: (...args: A) => Promise<T>,
  ...args: { [K in keyof A]: A[K] | null | undefined }
): T | undefined {
  const [question, setQuestion] = useState({ ask, args });
  if (ask !== question.ask || args.some((arg, index) => !Object.is(arg, question.args[index])))
    setQuestion({ ask, args });
  const [answer, setAnswer] = useState<{ question: typeof question; value: T }>();

  useEffect(() => {
    const isComplete = (known: typeof question.args): known is A =>
      known.every((arg) => arg !== null && arg !== undefined);
    if (!isComplete(question.args)) return;
    let isWanted = true;
    question.ask(...question.args).then(
      (value) => isWanted && setAnswer({ question, value }),
      (error) => logger.warn('[useAnswer] A question was not answered', { error }),
    );
    return () => void (isWanted = false);
  }, [question]);
  return answer?.question === question ? answer.value : undefined;
}
