/*
 * Joins the actions for described and for photographed meals into one object. Both get the same
 * `runAnalysis`, while only the described ones get `missingItems`, which tells whether their meal
 * or recipe form is still the open one.
 */
import { createAiDescribeActions } from './aiDescribeActions';
import { createAiPhotoActions } from './aiPhotoActions';
import type { MissingItems } from './createMissingItems';
import { createRunAnalysis } from './createRunAnalysis';
import type { AiActions } from './LoggingWithMacrosActions';
import type { GetLoggingState, SetLoggingState } from './LoggingWithMacrosStore';

export function createAiActions(
  set: SetLoggingState,
  get: GetLoggingState,
  missingItems: MissingItems,
): AiActions {
  const runAnalysis = createRunAnalysis(set, get);
  return {
    ...createAiDescribeActions(set, get, { missingItems, runAnalysis }),
    ...createAiPhotoActions(set, get, runAnalysis),
  };
}
