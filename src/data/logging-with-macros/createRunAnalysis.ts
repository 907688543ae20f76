import { SECOND_MS } from '@/lib/dateHelper/units';
import { messageForMember } from '@/lib/network/messageForMember';
import { alert } from '@/platform/alert';

import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

/** Longer than an analysis is followed, so that it mostly tells by itself what went wrong. */
const LIMIT_MS = 75 * SECOND_MS;
/** As often as an analysis is asked about: a hidden page has slow timers, which must not change what ends first. */
const TICK_MS = 500;

/** Rejects when the work takes longer than the limit. Only time in which the app runs counts: a late tick is still one. */
function withinLimit(work: Promise<void>, reason: string): Promise<void> {
  let runMs = 0;
  let timer: ReturnType<typeof setInterval>;
  const limit = new Promise<never>((_, reject) => {
    timer = setInterval(() => {
      runMs += TICK_MS;
      if (runMs >= LIMIT_MS) reject(new Error(reason));
    }, TICK_MS);
  });
  return Promise.race([work, limit]).finally(() => clearInterval(timer));
}

interface Analysis {
  expectedSeconds: number;
  run: (applyToken: number) => Promise<void>;
  texts: { tooLate: string; failed: string };
}

/** What runs an analysis for one of the panels. */
export function createRunAnalysis(set: SetLoggingState, get: GetLoggingState) {
  /** Tells whether it has worked. Once another analysis or another meal has begun, nothing shows of this one. */
  return async function runAnalysis({ expectedSeconds, run, texts }: Analysis): Promise<boolean> {
    const applyToken = get().aiAnalysisApplyToken + 1;
    set({
      aiAnalysisIsProcessing: true,
      aiAnalysisApplyToken: applyToken,
      aiAnalysisTargetCompletionTime: Date.now() + expectedSeconds * SECOND_MS,
    });
    const failure = await withinLimit(run(applyToken), texts.tooLate).then(
      () => null,
      (error) => messageForMember(error) ?? texts.failed,
    );
    if (get().aiAnalysisApplyToken !== applyToken) return false;
    set({
      aiAnalysisIsProcessing: false,
      aiAnalysisTargetCompletionTime: null,
      // What comes after the time limit is not wanted any more.
      aiAnalysisApplyToken: applyToken + 1,
    });
    if (failure) alert('Error', failure);
    return !failure;
  };
}

export type RunAnalysis = ReturnType<typeof createRunAnalysis>;
