import { type DatasetSyncResult, handleSyncResultPromises } from './handleSyncResultPromises';
import { resetControlFlagsIfTableIsEmpty } from './resetControlFlagsIfTableIsEmpty';
import { syncDataBackwards } from './syncDataBackwards';
import { syncDataForwards } from './syncDataForwards';
import type { WindowedDataset } from './WindowedDataset';

/** One run of a dataset: forwards to tomorrow, and unless told otherwise also further back. */
export const syncWindowedDataset = (
  dataset: WindowedDataset,
  forwardsOnly: boolean,
): Promise<DatasetSyncResult> =>
  handleSyncResultPromises(dataset.name, [
    () => resetControlFlagsIfTableIsEmpty(dataset),
    () => syncDataForwards(dataset),
    ...(forwardsOnly ? [] : [() => syncDataBackwards(dataset)]),
  ]);
