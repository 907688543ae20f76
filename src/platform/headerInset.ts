/** The header of a phone itself keeps its buttons away from the edge. */
export const HEADER_INSET: number = 0;
