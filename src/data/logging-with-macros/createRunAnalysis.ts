import { SECOND_MS } from '@/lib/dateHelper/units';
import { messageForMember } from '@/lib/network/messageForMember';
import { withTimeout } from '@/lib/promiseHelper';
import { alert } from '@/platform/alert';

import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

/** Longer than an analysis is followed, so that it mostly tells by itself what went wrong. */
const LIMIT_MS = 75 * SECOND_MS;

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
    const failure = await withTimeout(run(applyToken), LIMIT_MS, texts.tooLate).then(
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
