/** Rounds as on paper, a half going up: 170.05 to one decimal is 170.1, though its binary form lies below. */
export function roundToDecimals(value: number, decimals = 0): number {
  const scale = 10 ** decimals;
  return Math.round(Number((value * scale).toPrecision(15))) / scale;
}
