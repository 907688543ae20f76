import { noteScreenInFront } from '@/platform/secondTaps';

/** For each navigator: tells when one of its screens comes to the front, also because what lay over them has closed. */
export const frontListeners = {
  focus: ({ target }: { target?: string }) => target && noteScreenInFront(target),
};
