import { createEvent } from './createEvent';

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

/** Shows a notice, for code below the design system. Views use `Toast.show`. */
export const [showNotice, onNotice] = createEvent<Notice>();
