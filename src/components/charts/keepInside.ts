/** How far a box that is centred on x must move to stay within the width. */
export function keepInside(x: number, boxWidth: number, width: number): number {
  const half = boxWidth / 2;
  if (x < half) return half - x;
  return half > width - x ? width - x - half : 0;
}
