/** Thirty-two bits that follow from a text. */
function hash(text: string, seed: number): number {
  let value = 2166136261 ^ seed;
  for (let index = 0; index < text.length; index++)
    value = Math.imul(value ^ text.charCodeAt(index), 16777619);
  return (value ^ (value >>> 15)) >>> 0;
}

const hex = (text: string, seed: number) => hash(text, seed).toString(16).padStart(8, '0');

/** The ids of built-in records follow from their names, so that they stay the same in every version of the app. */
export const derivedId = (name: string): number => 100_000_000 + (hash(name, 1) % 900_000_000);

export function derivedUuid(name: string): string {
  const [one, two, three, four] = [1, 2, 3, 4].map((seed) => hex(name, seed)) as [
    string,
    string,
    string,
    string,
  ];
  return `${one}-${two.slice(0, 4)}-4${two.slice(5)}-a${three.slice(1, 4)}-${three.slice(4)}${four}`;
}
