/*
 * Turns rows of the local logs into the entries that screens read: absent fields get one settled
 * form, the payload is parsed and untitled meals are named. Each result is remembered by its row
 * object, not by its id.
 */
import type { HealthLogPayload } from '@/data/logs/HealthLogPayload';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { stringToJson } from '@/data/logs/stringToJson';

import { addMealTitle } from './addMealTitle';
import type { UiEntry } from './UiEntry';

/** What a screen needs of a row of the local logs. */
export interface LogRow {
  pubId: string;
  state: string;
  machineState: string;
  type: string;
  timestamp: number;
  endTimestamp?: number | null;
  title?: string | null;
  note?: string | null;
  imageKey?: string | null;
  payload?: string | null;
  isExcludedFromZone?: boolean | null;
  isExcludedFromGlucoseStats?: boolean | null;
  asyncAiDetectionMealDescription?: string | null;
  updatedAt?: number | null;
}

/**
 * Holds its keys weakly, so an entry can be freed along with its row.
 */
const known = new WeakMap<LogRow, UiEntry>();

/** Rows are never changed in place, so one row gives one and the same entry and lists redraw only what is new. */
export function databaseEntryToUiEntry(row: LogRow): UiEntry {
  const entry = known.get(row) ?? toUiEntry(row);
  known.set(row, entry);
  return entry;
}

/**
 * The title falls back with ||, so an empty one counts as missing; the note uses ??, so an empty
 * one is kept. An updatedAt of 0 gives undefined.
 */
const toUiEntry = (row: LogRow): UiEntry => ({
  id: row.pubId,
  state: row.state,
  endTimestamp: row.endTimestamp ?? null,
  imageKey: row.imageKey ?? null,
  title: row.title || (isAnyFoodLogType(row.type) ? addMealTitle(null, row.timestamp) : undefined),
  note: row.note ?? undefined,
  payload: stringToJson<HealthLogPayload>(row.payload),
  isExcludedFromZone: row.isExcludedFromZone ?? false,
  isExcludedFromGlucoseStats: row.isExcludedFromGlucoseStats ?? false,
  timestamp: row.timestamp,
  type: row.type,
  machineState: row.machineState,
  aiDetectionMealDescription: row.asyncAiDetectionMealDescription ?? null,
  updatedAt: row.updatedAt ? new Date(row.updatedAt) : undefined,
});

/**
 * map also passes the index, so a second parameter on databaseEntryToUiEntry would receive it.
 */
export const databaseEntriesToUIEntries = (rows: readonly LogRow[]): UiEntry[] =>
  rows.map(databaseEntryToUiEntry);
