/** Of the picture behind a log's title. */
export const MIN_HEADER_HEIGHT_EXCLUDING_TOP_INSET = 150;
