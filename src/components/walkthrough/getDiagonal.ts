import type { Rect } from './tooltipPlacement';

interface Frame {
  borderRadius: number;
  diagonalBuffer: number;
}

/** How thick the dimmed frame around the spotlight must be to reach the farthest corner of the screen. */
export function getDiagonal(
  { height, width, x, y }: Rect,
  screen: Pick<Rect, 'height' | 'width'>,
  { borderRadius, diagonalBuffer }: Frame,
): number {
  const across = Math.max(x, screen.width - (x + width));
  const down = Math.max(y, screen.height - (y + height));
  const corner = (borderRadius * Math.SQRT2 - borderRadius) / 2;
  return Math.round(Math.hypot(across, down) + corner) + diagonalBuffer;
}
