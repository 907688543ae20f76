import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The app store's own question for a review, within the app. */
export const storeReview = {
  isAvailable: isAvailableAsync,
  /** Whether the store's sheet has run to its end. */
  async request(): Promise<boolean> {
    await requestReview();
    return true;
  },
};
