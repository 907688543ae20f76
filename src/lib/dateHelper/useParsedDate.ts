import { useMemo } from 'react';

import { parseDate } from './formatDate';

/** Gives the same date object as long as the text is the same. */
export const useParsedDate = (text?: string | null): Date => useMemo(() => parseDate(text), [text]);
