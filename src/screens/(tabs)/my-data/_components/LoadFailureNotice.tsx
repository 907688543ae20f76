import { ScreenNotice } from '@/design-system/layout/ScreenNotice';

/** Stands where nothing could be loaded and nothing is known from before. */
export const LoadFailureNotice = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <ScreenNotice
    button={{ buttonId: 'myData.tryAgain', title: 'Try again', onPress: onTryAgain }}
    message="Check your connection and try again."
    title="Your data could not be loaded"
  />
);
