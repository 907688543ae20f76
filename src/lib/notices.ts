/** Something to tell the member in a toast. */
export interface Notice {
  type?: 'default' | 'error';
  text1: string;
  text2?: string;
  /** Milliseconds to wait before it shows. */
  delay?: number;
  position?: 'top' | 'bottom';
  /** Milliseconds for which it shows. */
  visibilityTime?: number;
}

type Listener = (notice: Notice) => void;

const listeners = new Set<Listener>();

/** For code below the design system. Views use `Toast.show`. */
export const showNotice = (notice: Notice): void => listeners.forEach((listener) => listener(notice));

/** Gives the function that ends the subscription. */
export function onNotice(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
