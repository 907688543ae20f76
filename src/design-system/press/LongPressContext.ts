import { createContext } from 'react';

/** What a long press on any control inside does, unless the control has a long press of its own. */
export const LongPressContext = createContext<(() => void) | undefined>(undefined);
