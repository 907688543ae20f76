/** How far small controls answer beyond each edge. */
export const HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };
