/** The phone's own header keeps its buttons off the screen's edges. */
export const headerSpace: object = {};
