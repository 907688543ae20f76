/*
 * Picks the help video for the selected way of adding items and shows it while the store says so.
 */
import { VideoPlayerModal } from '@/components/video/VideoPlayerModal';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { getOnboardingVideoConfigForMode } from '../_add-items/getOnboardingVideoConfigForMode';

/** Shows how the present way to add items works. */
export function OnboardingVideoModal() {
  const isVisible = useLoggingWithMacrosState((state) => state.onboardingVideoIsVisible);
  const mode = useLoggingWithMacrosState((state) => state.selectedAddItemsMode);
  const customFoodsMode = useLoggingWithMacrosState((state) => state.selectedCustomTabMode);
  const hide = useLoggingWithMacrosState((state) => state.hideOnboardingVideo);
  // This runs on every render, even while the modal is hidden, so the lookup has to return a
  // config for each mode, or the destructuring would throw.
  const { title, url } = getOnboardingVideoConfigForMode(mode, { customFoodsMode });
  return <VideoPlayerModal isVisible={isVisible} onDismiss={hide} title={title} videoUrl={url} />;
}
