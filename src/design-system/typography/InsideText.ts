import { createContext } from 'react';

/** Set for a text within another one, which continues its looks: how far the outer one grows with the phone's setting. */
export const InsideText = createContext<number | undefined>(undefined);
