interface Color {
  /** Red, green and blue, from 0 to 255. */
  channels: number[];
  alpha: number;
}

function parse(color: string): Color {
  if (color === 'transparent') return { channels: [0, 0, 0], alpha: 0 };
  const numbers = color.match(/[\d.]+/g)?.map(Number) ?? [];
  if (color.startsWith('rgba')) return { channels: numbers.slice(0, 3), alpha: numbers[3] ?? 1 };
  const pairs = color.match(/[\da-f]{2}/gi)?.map((pair) => parseInt(pair, 16)) ?? [];
  if (!color.startsWith('#') || pairs.length < 3) throw new Error(`Not a colour of the theme: ${color}`);
  return { channels: pairs.slice(0, 3), alpha: (pairs[3] ?? 255) / 255 };
}

/** What is seen of a colour on a ground that can be seen through nowhere. */
const lay = (ground: number[], { channels, alpha }: Color): number[] =>
  ground.map((value, index) => value * (1 - alpha) + (channels[index] ?? 0) * alpha);

function getLuminance(channels: number[]): number {
  const [red = 0, green = 0, blue = 0] = channels.map((value) => {
    const share = value / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** The contrast of a text with the layers under it, the lowest first: 1 cannot be seen, 21 is black on white. */
export function getContrast(text: string, layers: string[]): number {
  const ground = layers.map(parse).reduce(lay, [0, 0, 0]);
  const [darker = 0, lighter = 0] = [ground, lay(ground, parse(text))]
    .map(getLuminance)
    .toSorted((one, other) => one - other);
  return (lighter + 0.05) / (darker + 0.05);
}
