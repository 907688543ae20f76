type Listener<Detail> = (detail: Detail) => void;

/** Both ends of an event: what tells of it, and what listens. Listening gives the function that ends it. */
export function createEvent<Detail = void>() {
  const listeners = new Set<Listener<Detail>>();
  const emit = (detail: Detail): void => listeners.forEach((listener) => listener(detail));
  const listen = (listener: Listener<Detail>): (() => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  return [emit, listen] as const;
}
