import { withTimeout } from '@/lib/promiseHelper';

const LONGEST_MS = 120_000;

/**
 * Android waits for a lost connection without end, and whoever waits for the answer would, too. It fails as `fetch` does.
 * The request can be given up with it: what has not arrived by then must not arrive after its repetition.
 */
export const answerInTime = <Answer>(answer: Promise<Answer>, request?: AbortController): Promise<Answer> =>
  withTimeout(answer, LONGEST_MS, new TypeError('Network request failed')).catch((error) => {
    request?.abort();
    throw error;
  });
