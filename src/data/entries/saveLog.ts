import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { hasSameTimes } from '@/data/logs/findOwnTimes';
import type { HealthLogPayload } from '@/data/logs/HealthLogPayload';
import {
  changeLogTimeAndMarkItAsPending,
  createLogAndMarkItAsPending,
  editLogAndMarkItAsPending,
} from '@/data/logs/LogsWriter';
import type { LogWriteProps } from '@/data/logs/LogWriteProps';
import { stringToJson } from '@/data/logs/stringToJson';

import { formatValuesForBackend, timesOf, validateLogTypeForBackend } from './formatValuesForBackend';
import type { LogSaveValues } from './LogSaveValues';

/** Saves a log on the phone. Gives the times whose days it touches: of a log that was moved also the old one. */
export async function saveLog(values: LogSaveValues): Promise<number[]> {
  const { id, timestamp } = values;
  if (!id) {
    await createLogAndMarkItAsPending(formatValuesForBackend(values));
    return [timestamp];
  }
  const before = await (values.isTimeChange ? changeTime(id, values) : edit(id, values));
  return [before.timestamp, timestamp];
}

function changeTime(id: string, values: LogSaveValues): Promise<LogsModel> {
  validateLogTypeForBackend(values.type);
  return changeLogTimeAndMarkItAsPending(id, timesOf(values));
}

function edit(id: string, values: LogSaveValues): Promise<LogsModel> {
  const changes = formatValuesForBackend(values);
  return editLogAndMarkItAsPending(id, (stored) => ({
    connectedFeatureId: stored.connectedFeatureId,
    ...changes,
    ...(values.keepsPhoto && { imageKey: stored.imageKey }),
    // Where title and note differ, the form shows the title alone.
    note: (hasSameTitle(stored, changes) && stored.note) || changes.note,
    payload: layPayloadOver(stored, changes),
  }));
}

const hasSameTitle = (stored: LogsModel, changes: LogWriteProps): boolean =>
  (changes.title || null) === (stored.title || null);

/** What the form does not know survives: the icon, the mark of an import, who wrote the title. */
function layPayloadOver(stored: LogsModel, changes: LogWriteProps): HealthLogPayload | null | undefined {
  if (changes.type !== stored.type) return changes.payload;
  const { icon, metricStats, ...rest } = stringToJson<HealthLogPayload>(stored.payload) ?? {};
  const { endTimestamp = stored.endTimestamp, timestamp } = changes;
  return {
    ...rest,
    ...(hasSameTitle(stored, changes) && { icon }), // else the backend finds a new one
    ...(hasSameTimes(stored, { endTimestamp, timestamp }) && { metricStats }), // else the next push reads that of the new time
    ...changes.payload,
  };
}
