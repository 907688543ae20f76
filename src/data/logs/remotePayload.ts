import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { HealthLogType, NutrientsProvider } from '@/data/gql/enums';
import type { AsyncNewHealthLog, NewEntryInput } from '@/data/gql/graphql';

import type { HealthLogPayload } from './HealthLogPayload';
import { isAnyFoodLogType } from './logTypes';
import { stringToJson } from './stringToJson';

type StoredPayload = HealthLogPayload & { asyncAiProvider?: NutrientsProvider };

/** The payload without what concerns only this phone. The backend knows by itself that water comes from the app. */
export function parsePayloadForRemoteMutation(
  type: string,
  text: string | null,
): HealthLogPayload | undefined {
  const stored = stringToJson<StoredPayload>(text);
  if (!stored) return undefined;
  const { asyncAiProvider: _provider, ...payload } = stored;
  const { source: _source, ...water } = payload;
  return type === HealthLogType.WaterIntake ? water : payload;
}

function toHealthLogType(type: string): HealthLogType {
  const known = Object.values(HealthLogType).find((value) => value === type);
  if (!known) throw new Error(`Unknown log type ${type}`);
  return known;
}

/** What the backend gets to create or change a log. */
export function remoteEntryFromRow(
  row: LogsModel,
  measured?: Pick<HealthLogPayload, 'metricStats'>,
): NewEntryInput {
  // A quick meal has no texts here until a pull brings the AI's. Null would wipe them on the backend.
  const none = isAnyFoodLogType(row.type) ? undefined : null;
  const payload = parsePayloadForRemoteMutation(row.type, row.payload);
  return {
    type: toHealthLogType(row.type),
    title: row.title ?? none,
    note: row.note ?? none,
    timestamp: row.timestamp,
    endTimestamp: row.endTimestamp,
    imageKey: row.imageKey,
    isExcludedFromZone: row.isExcludedFromZone ?? false,
    isExcludedFromGlucoseStats: row.isExcludedFromGlucoseStats ?? false,
    payload: measured ? { ...payload, ...measured } : payload,
  };
}

/** What the backend gets to find out by AI what was eaten. */
export function quickMealFromRow(row: LogsModel): AsyncNewHealthLog {
  const { asyncAiDetectionBase64Image: imageBase64, imageKey } = row;
  return {
    description: row.asyncAiDetectionMealDescription,
    image: imageBase64 && imageKey ? { imageBase64, imageKey } : null,
    logTimestamp: row.timestamp,
    provider: stringToJson<StoredPayload>(row.payload)?.asyncAiProvider ?? NutrientsProvider.OpenAi,
  };
}
