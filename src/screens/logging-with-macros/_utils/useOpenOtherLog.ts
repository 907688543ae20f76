/*
 * Turns a sticky log type into its health log type and puts that kind of log in place of the
 * current screen, naming the tap event after the lower-cased type.
 */
import { getHealthLogTypeForStickyLogType, type StickyLogType } from '@/navigation/core/stickyLogging';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

/** Leaves the meal for a log of another kind. */
export function useOpenOtherLog(): (logType: StickyLogType) => void {
  const navigateToLogging = useNavigateToLogging();
  return (logType) => {
    const type = getHealthLogTypeForStickyLogType(logType);
    // A log type without a health counterpart ends here: no navigation, no event.
    if (!type) return;
    navigateToLogging({
      type,
      source: 'popup_menu',
      event: { name: `Logging Top Level Selector - ${type.toLowerCase()} Button Tapped` },
      navigationAction: 'replace',
    });
  };
}
