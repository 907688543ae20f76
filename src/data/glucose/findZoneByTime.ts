/** The first zone that holds the time. With a tolerance a zone begins that much earlier. */
export const findZoneByTime = <Z extends { range: [start: number, end: number] }>(
  zones: readonly Z[],
  time: number,
  tolerance = 0,
): Z | undefined => zones.find(({ range: [start, end] }) => start - tolerance <= time && time <= end);
