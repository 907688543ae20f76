interface Zoom {
  newScale: number;
  originScale: number;
  /** The point that stays under the fingers. */
  focalPointX: number;
  viewportWidth: number;
  currX?: number;
}

/** Where the scrolled content of a chart lies after a zoom, and how wide it is. */
export function getContentPlacement({ newScale, originScale, focalPointX, viewportWidth, currX = 0 }: Zoom) {
  const width = Math.max(newScale * viewportWidth, viewportWidth);
  const x = currX + (focalPointX * (newScale - originScale)) / originScale;
  return { x: Math.min(Math.max(x, 0), width - viewportWidth), width };
}

export const xMinMax = (range: { displayRangeStart: number; displayRangeEnd: number }) => ({
  minX: range.displayRangeStart,
  maxX: range.displayRangeEnd,
});
