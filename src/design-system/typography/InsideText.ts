import { createContext } from 'react';

/** True for a text within another one, which continues its looks. */
export const InsideText = createContext(false);
