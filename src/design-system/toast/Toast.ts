import { registerMemberData } from '@/lib/memberData';

import { type ToastOptions, useToastStore } from './toastStore';

const showNow = (options: ToastOptions) => useToastStore.setState({ shown: { ...options } });

/** Tells the member in one line what was saved or went wrong. A new toast takes the place of the last one. */
export const Toast = {
  show({ delay, ...options }: ToastOptions): void {
    if (delay) setTimeout(showNow, delay, options);
    else showNow(options);
  },
  hide: (): void => useToastStore.setState({ shown: undefined }),
};
registerMemberData('toast', Toast.hide);
