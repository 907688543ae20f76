import { Toast } from '@/design-system/toast/Toast';

/** Says what has failed, such as "saving habit". */
export const tellNotSaved = (what = 'saving habit'): void =>
  Toast.show({
    type: 'error',
    text1: `Error ${what}`,
    text2: 'Please try again. If the problem persists, contact support.',
  });
