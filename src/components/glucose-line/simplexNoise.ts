/**
 * Makes smooth noise by skewing a point onto a grid, finding the triangle that it lies in and
 * adding up what the three corners contribute. Chance enters only through the table shuffled for
 * each generator, so one generator repeats its value for the same point.
 */
const SKEW = (Math.sqrt(3) - 1) / 2;
const UNSKEW = (3 - Math.sqrt(3)) / 6;
const SCALE = 70;
const GRADIENTS = [
  [1, 1],
  [-1, 1],
  [1, -1],
  [-1, -1],
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
] as const;

function shuffledBytes(): number[] {
  const bytes = Array.from({ length: 256 }, (_, byte) => byte);
  for (let last = bytes.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [bytes[last], bytes[other]] = [bytes[other] ?? 0, bytes[last] ?? 0];
  }
  return bytes;
}

/** Simplex noise over a plane, from -1 to 1. Each generator has a surface of its own. */
export function createNoise2D(): (x: number, y: number) => number {
  const table = shuffledBytes();
  // The double remainder keeps negative indices inside the table: -1 becomes 255.
  const byteAt = (index: number) => table[((index % 256) + 256) % 256] ?? 0;

  return (x, y) => {
    const skew = (x + y) * SKEW;
    const i = Math.floor(x + skew);
    const j = Math.floor(y + skew);
    const x0 = x - i + (i + j) * UNSKEW;
    const y0 = y - j + (i + j) * UNSKEW;
    // The middle corner depends on which half of the grid cell holds the point; the first and last
    // corners are the same for both.
    const [stepX, stepY] = x0 > y0 ? [1, 0] : [0, 1];
    const corner = (di: number, dj: number): number => {
      const dx = x0 - di + (di + dj) * UNSKEW;
      const dy = y0 - dj + (di + dj) * UNSKEW;
      const reach = 0.5 - dx * dx - dy * dy;
      if (reach <= 0) return 0;
      const [gx, gy] = GRADIENTS[byteAt(i + di + byteAt(j + dj)) % GRADIENTS.length] ?? GRADIENTS[0];
      return reach ** 4 * (gx * dx + gy * dy);
    };
    return SCALE * (corner(0, 0) + corner(stepX, stepY) + corner(1, 1));
  };
}
