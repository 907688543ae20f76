/** In a browser the next header slides over the pinned one, and a lower one leaves the rest of it on view. */
export const PINNED_HEADERS_MAKE_WAY: boolean = false;
