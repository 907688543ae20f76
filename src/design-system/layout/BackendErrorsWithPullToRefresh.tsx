/*
 * One callback and one flag serve both ways to retry, the pull and the button in
 * BackendErrorsContainer. The scroll content is made at least as high as the view, so that the
 * errors still sit in the middle.
 */
import { useTheme } from '@/design-system/theme/useTheme';
import { RefreshControl } from '@/platform/refresh-control/RefreshControl';

import type { BackendErrors } from './BackendErrors';
import { BackendErrorsContainer } from './BackendErrorsContainer';
import { TideraScrollView } from './TideraScrollView';

interface BackendErrorsWithPullToRefreshProps {
  backendErrors: Parameters<typeof BackendErrors>[0]['backendErrors'];
  /**
   * Turns the spinner and disables the button, whichever of the two began the retry.
   */
  refreshing: boolean;
  onRefresh: () => void;
}

/** A screen that could not be loaded; a pull or the button tries again. */
export function BackendErrorsWithPullToRefresh({
  backendErrors,
  refreshing,
  onRefresh,
}: BackendErrorsWithPullToRefreshProps) {
  const { white } = useTheme().colors;
  return (
    <TideraScrollView
      makeContentContainerAtLeastSameHeightAsScrollView
      refreshControl={<RefreshControl onRefresh={onRefresh} refreshing={refreshing} tintColor={white} />}>
      <BackendErrorsContainer backendErrors={backendErrors} isRetrying={refreshing} onRetry={onRefresh} />
    </TideraScrollView>
  );
}
