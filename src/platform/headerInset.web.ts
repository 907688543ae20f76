/** The browser's header begins at the very edge; a phone's leaves this much. */
export const HEADER_INSET: number = 16;
