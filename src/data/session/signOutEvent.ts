type Listener = () => void;

const listeners = new Set<Listener>();

/** Signs the member out from wherever the backend's refusal was noticed. */
export const emitSignOutEvent = (): void => listeners.forEach((listener) => listener());

/** Gives the function that ends the subscription. */
export function onSignOutEvent(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
