import { registerMemberData } from '@/lib/memberData';

import { type ToastOptions, useToastStore } from './toastStore';

const showNow = (options: ToastOptions) => useToastStore.setState({ shown: { ...options } });

/** A toast that waits over a sign-out is not for whoever comes next. */
let signOuts = 0;

/** Tells the member in one line what was saved or went wrong. A new toast takes the place of the last one. */
export const Toast = {
  show({ delay, ...options }: ToastOptions): void {
    if (!delay) return showNow(options);
    const before = signOuts;
    setTimeout(() => before === signOuts && showNow(options), delay);
  },
  hide: (): void => useToastStore.setState({ shown: undefined }),
};
registerMemberData('toast', () => {
  signOuts++;
  Toast.hide();
});
