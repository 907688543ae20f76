type Listener = (reason: string) => void;

const listeners = new Set<Listener>();

/** Says that a setting of the member was not saved, where its screen wants that shown. */
export const emitUserValueRefused = (reason: string): void =>
  listeners.forEach((listener) => listener(reason));

/** Gives the function that ends the subscription. */
export function onUserValueRefused(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
