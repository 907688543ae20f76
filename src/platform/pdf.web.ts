import type * as phone from './pdf';

/** A browser shows documents itself. */
export const openPdf: typeof phone.openPdf = undefined;
