/** How far today's chart and cards reach back. */
export const CHART_DURATION_HOURS = 24;
