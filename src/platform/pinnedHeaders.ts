/** The pinned header of a section makes way for the next one. */
export const PINNED_HEADERS_MAKE_WAY: boolean = true;
