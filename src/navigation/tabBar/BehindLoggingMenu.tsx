import type { ViewProps } from 'react-native';

import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';
import { Reachable } from '@/platform/Reachable';

/** Holds what the open logging menu lies over. */
export function BehindLoggingMenu(props: ViewProps) {
  const isOpen = useLoggingPopupMenuState((state) => state.isOpen);
  return <Reachable {...props} when={!isOpen} />;
}
