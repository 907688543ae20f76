import { createAiDescribeActions, type Subscribe } from './aiDescribeActions';
import { createAiPhotoActions } from './aiPhotoActions';
import { createRunAnalysis } from './createRunAnalysis';
import type { AiActions } from './LoggingWithMacrosActions';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosState';

export function createAiActions(set: SetLoggingState, get: GetLoggingState, subscribe: Subscribe): AiActions {
  const runAnalysis = createRunAnalysis(set, get);
  return {
    ...createAiDescribeActions(set, get, { runAnalysis, subscribe }),
    ...createAiPhotoActions(set, get, runAnalysis),
  };
}
