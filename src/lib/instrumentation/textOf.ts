/** Anything that was thrown, as text. An object that is no error is named by its kind only: its fields could tell something of the member. */
export function textOf(thrown: unknown): string {
  if (thrown instanceof Error) return thrown.toString();
  return typeof thrown === 'string' ? thrown : Object.prototype.toString.call(thrown);
}
