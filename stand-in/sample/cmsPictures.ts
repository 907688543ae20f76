import { createRandom } from './random';

/** Colours of a ground and of what lies before it. */
const MOODS = [
  ['#0b4f43', '#21caa1', '#d9f5ec'],
  ['#3a2f6b', '#8f7bea', '#ece8fb'],
  ['#8a3b12', '#f0a35e', '#fdeedd'],
  ['#123c69', '#5aa9e6', '#e2f0fb'],
  ['#6b1f3a', '#e6798f', '#fbe6ea'],
] as const;
const FOODS = ['#5f9e4a', '#8fc15e', '#e2574c', '#f2a33a', '#f6d365', '#b0643c', '#f3e3c3', '#7a4b8c'];
const SKINS = ['#f1c7a5', '#c98d62', '#8a5a3b'];
const HAIR = ['#2b211d', '#6b4226', '#b5712f', '#9a9a9a'];

/** Numbers that follow from a name, so that its picture is always the same. */
function dice(name: string) {
  const seed = Array.from(name, (letter) => letter.charCodeAt(0)).reduce(
    (sum, code) => Math.imul(sum, 31) + code,
    7,
  );
  const next = createRandom(seed);
  return {
    at: (from: number, to: number) => Math.round(from + next() * (to - from)),
    oneOf: <Item>(items: readonly [Item, ...Item[]] | readonly Item[]): Item =>
      items[Math.floor(next() * items.length)] as Item,
  };
}

const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`;

/** Quiet hills under a sun. */
function drawHills(name: string): string {
  const { at, oneOf } = dice(name);
  const [dark, middle, light] = oneOf(MOODS);
  const hill = (top: number, color: string, opacity: number) =>
    `<path d="M0 ${top + at(-60, 60)}C${at(150, 350)} ${top - at(80, 220)} ${at(450, 650)} ${top + at(60, 180)} 1200 ${top + at(-120, 40)}V800H0z" fill="${color}" opacity="${opacity}"/>`;
  return svg(
    1200,
    800,
    `<path fill="${light}" d="M0 0h1200v800H0z"/><circle cx="${at(250, 950)}" cy="${at(180, 320)}" r="${at(70, 120)}" fill="${middle}" opacity=".7"/>${hill(430, middle, 0.45)}${hill(540, middle, 0.8)}${hill(660, dark, 0.95)}`,
  );
}

/** A plate on a table, seen from above. */
function drawPlate(name: string): string {
  const { at, oneOf } = dice(name);
  const [, middle, light] = oneOf(MOODS);
  const bites = Array.from({ length: at(26, 40) }, () => {
    const angle = at(0, 360);
    const far = at(0, 165);
    const [x, y] = [Math.cos(angle) * far, Math.sin(angle) * far].map(Math.round) as [number, number];
    return `<ellipse cx="${600 + x}" cy="${400 + y}" rx="${at(28, 62)}" ry="${at(18, 40)}" fill="${oneOf(FOODS)}" transform="rotate(${at(0, 180)} ${600 + x} ${400 + y})"/>`;
  });
  return svg(
    1200,
    800,
    `<path fill="${light}" d="M0 0h1200v800H0z"/><path fill="${middle}" opacity=".35" d="M0 ${at(480, 620)}h1200v400H0z"/><circle cx="612" cy="420" r="318" opacity=".15"/><circle cx="600" cy="400" r="315" fill="#fff"/><circle cx="600" cy="400" r="240" fill="#f1f1ee"/>${bites.join('')}`,
  );
}

/** Somebody, as far as a picture of 28 points can show. */
function drawPerson(name: string): string {
  const { oneOf } = dice(name);
  const [dark, middle, light] = oneOf(MOODS);
  const [skin, hair] = [oneOf(SKINS), oneOf(HAIR)];
  return svg(
    400,
    400,
    `<path fill="${light}" d="M0 0h400v400H0z"/><path fill="${hair}" d="M110 180a90 100 0 0 1 180 0v90H110z"/><path fill="${skin}" d="M170 230h60v70h-60z"/><ellipse cx="200" cy="190" rx="68" ry="80" fill="${skin}"/><path fill="${hair}" d="M130 180c10-60 120-80 142 0-40-6-80-16-96-34-8 18-26 30-46 34z"/><path fill="${middle}" d="M60 400c0-80 60-115 110-115 10 22 50 22 60 0 50 0 110 35 110 115z"/><path fill="${dark}" opacity=".25" d="M60 400c0-40 20-70 40-90v90z"/>`,
  );
}

/** What the picture of that name and size shows: a recipe, a person or the mood of an article. */
export function drawCmsPicture(name: string, size: string): string {
  if (size === '400x400') return drawPerson(name);
  return name.startsWith('recipe-') ? drawPlate(name) : drawHills(name);
}
