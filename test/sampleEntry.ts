import type { UiEntry } from '@/data/entries/UiEntry';

/** A meal of this morning, changed as the test needs it. */
export const sampleEntry = (fields: Partial<UiEntry> = {}): UiEntry => ({
  id: 'log',
  state: 'active',
  machineState: 'COMPLETE',
  type: 'FOOD_WITH_MACROS',
  timestamp: new Date('2025-11-03T08:00').getTime(),
  endTimestamp: null,
  imageKey: null,
  isExcludedFromZone: false,
  isExcludedFromGlucoseStats: false,
  aiDetectionMealDescription: null,
  ...fields,
});
