import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { HealthLogMachineState } from '@/data/gql/enums';

import type { AsyncAiDetectionRequest, LogWriteProps } from './LogWriteProps';

/** What every write of a log sets, whether it is new or not: payload and anomaly are replaced, not laid over the old ones. */
export function rowFromProps(
  { id: _id, type, timestamp, state, clientTime, payload, connectedFeatureId, ...optional }: LogWriteProps,
  aiRequest?: AsyncAiDetectionRequest,
): Partial<LogsModel> {
  const required = Object.entries({ type, timestamp, state, clientTime });
  return {
    ...optional,
    ...Object.fromEntries(required.filter(([, value]) => value !== undefined)),
    payload: JSON.stringify({
      ...payload,
      ...(aiRequest?.provider && { asyncAiProvider: aiRequest.provider }),
    }),
    isImportedFromHealthApp: payload?.isImportedFromHealthApp ?? null,
    connectedFeatureId: connectedFeatureId ? parseInt(String(connectedFeatureId), 10) : null,
  };
}

/** The rest, for a log that the backend does not know yet. Without a request it is no longer a quick meal. */
export const offlineRowFromProps = (
  props: LogWriteProps,
  aiRequest?: AsyncAiDetectionRequest,
): Partial<LogsModel> => ({
  ...rowFromProps(props, aiRequest),
  state: props.state ?? 'active',
  clientTime: props.clientTime ?? Date.now(),
  timestamp: props.timestamp ?? Date.now(),
  isAsyncAiDetectionLog: !!aiRequest,
  asyncAiDetectionMealDescription: aiRequest?.description ?? null,
  asyncAiDetectionBase64Image: aiRequest?.image?.imageBase64 ?? null,
  imageKey: props.imageKey ?? aiRequest?.image?.imageKey ?? null,
  machineState: aiRequest ? HealthLogMachineState.Analyzing : HealthLogMachineState.Complete,
});
