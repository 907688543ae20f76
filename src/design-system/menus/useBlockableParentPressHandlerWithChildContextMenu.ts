import { useCallback } from 'react';

import { openMenus } from './openMenus';

/** The press of a row that holds a menu: it does nothing while the menu is up. */
export const useBlockableParentPressHandlerWithChildContextMenu = (onPress: () => void) =>
  useCallback(() => {
    if (!openMenus.isAny()) onPress();
  }, [onPress]);
