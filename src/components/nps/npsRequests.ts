type Listener = () => void;

const listeners = new Set<Listener>();

/** Asks the member now, whoever was asked when. */
export const forceShowNpsModal = (): void => listeners.forEach((listener) => listener());

/** Gives the function that ends the subscription. */
export function onNpsRequest(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
