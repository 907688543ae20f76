import { withTimeout } from '@/lib/promiseHelper';

const LONGEST_MS = 120_000;

/** Android waits for a lost connection without end, and whoever waits for the answer would, too. It fails as `fetch` does. */
export const answerInTime = <Answer>(answer: Promise<Answer>): Promise<Answer> =>
  withTimeout(answer, LONGEST_MS, new TypeError('Network request failed'));
