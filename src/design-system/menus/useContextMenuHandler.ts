import { useCallback } from 'react';

import type { MenuEvent } from './MenuAction';

/** The press handler of a `ContextMenu`: it hands on the chosen title, and nothing when the menu opens. */
export const useContextMenuHandler = (handler: (event: MenuEvent) => void) =>
  useCallback((event: MenuEvent) => handler(event), [handler]);
