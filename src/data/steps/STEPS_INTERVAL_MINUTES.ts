/** The width of a slot in which steps are counted, and the raster to which charts of zones are rounded. */
export const STEPS_INTERVAL_MINUTES = 5;
