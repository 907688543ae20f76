import { createPhoneStore } from '@/lib/memberStore';

export interface ToastOptions {
  type?: 'default' | 'error';
  text1: string;
  text2?: string;
  /** Milliseconds to wait before it shows. */
  delay?: number;
  position?: 'top' | 'bottom';
  /** Milliseconds for which it shows, unless `autoHide` is false. */
  visibilityTime?: number;
  autoHide?: boolean;
  onPress?: () => void;
}

interface ToastState {
  /** Each showing is an object of its own, so that a second one with the same text starts anew. */
  shown?: ToastOptions;
  /** The mounted hosts, the newest last. */
  hosts: symbol[];
}

export const useToastStore = createPhoneStore<ToastState>(() => ({ hosts: [] }));
