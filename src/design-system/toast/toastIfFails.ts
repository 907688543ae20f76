import { Toast } from './Toast';

/**
 * Tells the member when a write fails, also when the view has gone by then in which she began it: a mutation's own
 * `onError` of a call is silent there.
 */
export const toastIfFails = (write: Promise<unknown>, text1: string, text2?: string): void =>
  void write.catch(() => Toast.show({ type: 'error', text1, text2 }));
