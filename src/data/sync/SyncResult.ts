/** What one step of a sync did. Most steps count what they received as created. */
export interface SyncResult {
  created: number;
  updated: number;
  deleted: number;
}

export const EMPTY_RESULT: Readonly<SyncResult> = { created: 0, updated: 0, deleted: 0 };
