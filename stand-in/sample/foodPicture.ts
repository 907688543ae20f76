/*
 * Draws simple SVG pictures of foods from a shape and a color, and builds the address at which
 * such a picture is found. The address holds the shape and the color without its leading `#`,
 * which could not stand in a path.
 */
import type { Picture, Shape } from './commonFoods';

/**
 * Parts without a fill of their own inherit the color from the svg element. The `long` shape is a
 * bare stroke and inherits none, hence its COLOR mark, which foodPicture replaces.
 */
const SHAPES: { [S in Shape]: string } = {
  round:
    '<circle cx="32" cy="35" r="17"/><path d="M32 19q1-8 8-9" fill="none" stroke="#6b8f4e" stroke-width="4"/>',
  long: '<path d="M13 41Q32 52 51 23" fill="none" stroke="COLOR" stroke-width="13" stroke-linecap="round"/>',
  bowl: '<ellipse cx="32" cy="28" rx="20" ry="8"/><path d="M9 29h46q-2 22-23 22T9 29z" fill="#7d97a5"/>',
  glass: '<path d="M18 12h28l-4 41H22z" fill="#dfe9ec"/><path d="M19.500 24h25l-3 27H22.500z"/>',
  plate: '<circle cx="32" cy="32" r="23" fill="#fff"/><path d="M19 34q2-14 14-13t13 11-12 12-15-10z"/>',
  slice:
    '<path d="M15 50V27q-6-14 17-14t17 14v23z"/><path d="M21 44V27q-3-8 11-8t11 8v17z" fill="#fff" opacity=".3"/>',
  pack: '<path d="M17 11h30l-2 5v32l2 5H17l2-5V16z"/><path d="M19 26h26v13H19z" fill="#fff" opacity=".6"/>',
};

/** A small drawing in the place of the photo that the database would have. */
export const foodPicture = ({ color, shape }: Picture): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" fill="${color}"><path fill="#f1ece2" d="M0 0h64v64H0z"/>${SHAPES[
    shape
  ].replace('COLOR', color)}</svg>`;

/** Where the food database has the picture. */
export const pictureAddress = ({ color, shape }: Picture, address: string): string =>
  `${address}/food-database/photos/${shape}-${color.slice(1)}.svg`;
