import { createMemberMap } from '@/lib/memberStore';

interface Changed {
  /** What the backend has, as far as its answers tell. */
  confirmed: unknown;
  newest: symbol;
}

const underWay = createMemberMap<string, Changed>('libraryChangesUnderWay');

interface Change<Value> {
  before: Value;
  after: Value;
  show: (value: Value) => void;
  send: () => Promise<unknown>;
}

/**
 * Shows a change before the backend has it. When the last of several changes to the same fails, what the backend has
 * confirmed shows again, not what was only shown between two presses.
 */
export async function showAtOnce<Value>(
  key: string,
  { after, before, send, show }: Change<Value>,
): Promise<void> {
  const newest = Symbol(key);
  const changed = { ...(underWay.get(key) ?? { confirmed: before }), newest };
  underWay.set(key, changed);
  show(after);
  const isNewest = () => underWay.get(key)?.newest === newest;
  try {
    await send();
    const last = underWay.get(key);
    if (last) last.confirmed = after;
  } catch (error) {
    if (isNewest()) show(underWay.get(key)?.confirmed as Value);
    throw error;
  } finally {
    if (isNewest()) underWay.delete(key);
  }
}
