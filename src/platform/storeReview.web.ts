import type * as phone from './storeReview';

/** There is no store in a browser. */
export const storeReview: typeof phone.storeReview = {
  isAvailable: () => Promise.resolve(false),
  request: () => Promise.resolve(false),
};
