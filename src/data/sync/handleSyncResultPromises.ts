import { EMPTY_RESULT, type SyncResult } from './SyncResult';

export interface DatasetSyncResult {
  name: string;
  /** In milliseconds. */
  time: number;
  records: SyncResult;
}

/** Runs the steps of a dataset one after another. The first that fails ends the run. */
export async function handleSyncResultPromises(
  name: string,
  steps: readonly (() => Promise<SyncResult>)[],
): Promise<DatasetSyncResult> {
  const start = performance.now();
  const records = { ...EMPTY_RESULT };
  try {
    for (const step of steps) {
      const { created, updated } = await step();
      records.created += created;
      records.updated += updated;
    }
  } catch (error) {
    const message = `[handleSyncResultPromises] Dataset: ${name} => ${String(error)}`;
    throw new Error(message, { cause: name });
  }
  return { name, time: performance.now() - start, records };
}
