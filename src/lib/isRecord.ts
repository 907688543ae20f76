/** Whether something of unknown form, such as parsed JSON, has named fields. A list has none. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
