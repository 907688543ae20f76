/*
 * Connects the shared video player to the quick logging store: the selected mode picks title and
 * address, while the store's visibility flag opens the player and dismissing it calls the store to
 * hide it again.
 */
import { VideoPlayerModal } from '@/components/video/VideoPlayerModal';
import { getOnboardingVideoConfigForMode } from '@/data/quick-logging/quickLogModes';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';

/** Shows how the mode in use works. */
export function QuickLogOnboardingVideoModal() {
  const isVisible = useQuickLoggingWithMacrosState((state) => state.onboardingVideoIsVisible);
  const mode = useQuickLoggingWithMacrosState((state) => state.selectedMode);
  const hide = useQuickLoggingWithMacrosState((state) => state.hideOnboardingVideo);
  const { title, url } = getOnboardingVideoConfigForMode(mode);
  return <VideoPlayerModal isVisible={isVisible} onDismiss={hide} title={title} videoUrl={url} />;
}
