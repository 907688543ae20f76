/** How wide tiles that share a row are, in percent: by their share, but each wide enough to be read. */
export function ratioWidths(percentages: readonly number[], minimum: number): number[] {
  if (percentages.every((percentage) => percentage === 0)) return [33.3333, 33.3333, 33.3334];
  const widths = percentages.map((percentage) => Math.max(percentage, minimum));
  const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
  const excess = sum(widths) - 100;
  const reducible = sum(widths.filter((width) => width > minimum));
  return widths.map((width) => (width > minimum ? width - (width / reducible) * excess : width));
}
