/*
 * Sets out two meals on a wooden table seen from above, as SVG text for draw.mjs. Each food is a
 * list of shapes drawn around 0, 0, and `at` gives it a place, a turn and a size, so one tomato
 * can lie in several spots. `plate` and `shadow` take picture coordinates instead and need no
 * `at`. `table` flattens what it gets by one level and paints it in order, so plates and shadows
 * must come before the food on them.
 */
import { disc, fade, glow, line, path } from './learn-more/shapes.mjs';

/** A table from above, with a warm light on it. What lies in its middle band is always seen. */
const table = (file, ...shapes) => ({
  file,
  width: 1200,
  height: 640,
  svg: `<svg viewBox="0 0 1200 640"><defs>${[
    fade('wood', '#6B4534', '#4A3129', '#2C2522'),
    glow('light', '#F8C27A', 0.5),
  ].join('')}</defs>
    <rect width="1200" height="640" fill="url(#wood)"/>
    ${line('M0 60H1200M0 210H1200M0 370H1200M0 540H1200', '#000000', 4, 'opacity=".16"')}
    ${disc(380, 120, 620, 'url(#light)')}
    ${shapes.flat().join('')}</svg>`,
});

/**
 * `width` and `height` are radii: 104 and 134 give a shadow 208 wide and 268 high.
 */
const shadow = (x, y, width, height) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="#000000" opacity=".28"/>`;

/**
 * SVG applies the rightmost transform first: the shapes are scaled and turned around their own 0,
 * 0 and only then moved, so neither changes where x and y put them. The shapes have to be spread
 * into the call, as a nested array would be joined with commas.
 */
const at = (x, y, turn, scale, ...shapes) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shapes.join('')}</g>`;

/**
 * The only food that is a function, since its two colours change from leaf to leaf. It is 220
 * long, lying along x.
 */
const leaf = (color, vein) => [
  path('M-110 10C-90 -60 10 -80 110 -10C50 60 -50 70 -110 10Z', color),
  line('M-104 10C-40 -6 30 -10 96 -10M-50 2L-24 -34M0 -4L30 -40M-36 4L-6 36M16 -6L44 22', vein, 5),
];

const tomato = [
  disc(0, 0, 52, '#D8402F'),
  disc(0, 0, 43, '#F06A4B'),
  path(
    'M-6 -34C-30 -30 -34 -8 -30 2C-16 2 -8 -8 -6 -34ZM8 -34C30 -30 34 -8 30 2C16 2 8 -8 8 -34Z',
    '#F9B48E',
  ),
  path('M-28 14C-20 34 -4 36 0 34C2 22 -8 12 -28 14ZM28 14C20 34 6 36 2 34C2 22 10 12 28 14Z', '#F9B48E'),
];

/**
 * The tip begins at 112, before the stalk ends at 120, so no gap opens between them.
 */
const asparagus = [
  line('M-170 0H120', '#5D9C4A', 26),
  path('M112 -15C150 -22 186 -10 200 0C186 10 150 22 112 15Z', '#7DBB5D'),
  line('M-110 -10L-96 0L-110 10M-30 -10L-16 0L-30 10M50 -10L64 0L50 10', '#9FD37C', 6),
];

/**
 * The last line holds moves of a tenth of a unit. The round caps of `line` turn each into a dot as
 * wide as the stroke, here 7.
 */
const egg = [
  path(
    'M-150 10C-160 -60 -90 -108 -20 -104C50 -120 130 -80 146 -16C166 50 100 104 30 104C-50 122 -140 80 -150 10Z',
    '#FFFDF6',
  ),
  path(
    'M-120 40C-90 90 -20 104 40 92C90 84 130 50 134 6C140 60 90 100 30 102C-40 116 -110 90 -120 40Z',
    '#E9E1D0',
  ),
  disc(0, -12, 60, '#F39A1D'),
  disc(-4, -17, 52, '#FBB52E'),
  line('M-34 -34C-26 -48 -12 -54 2 -54', '#FFE7A8', 9),
  line('M46 40V40.1M-66 24V24.1M70 -40V-40.1M-44 62V62.1M14 66V66.1', '#5A4A3A', 7),
];

/**
 * Returns a list for `table` to flatten. The shadow is 14 to the right and 22 down, so it shows on
 * one side only. With a radius of 400 around y 320 the plate runs from -80 to 720, and the picture
 * cuts it at top and bottom.
 */
const plate = (x, y, radius) => [
  shadow(x + 14, y + 22, radius + 6, radius + 2),
  disc(x, y, radius, '#F8F6F2'),
  disc(x, y, radius * 0.78, '#ECE6DC'),
];

/**
 * The second outline lies 16 inside the first, which leaves the dark skin as an even rim.
 */
const avocado = [
  path(
    'M0 -120C60 -120 92 -30 92 30C92 90 50 124 0 124C-50 124 -92 90 -92 30C-92 -30 -60 -120 0 -120Z',
    '#3F6B35',
  ),
  path(
    'M0 -104C48 -104 76 -26 76 30C76 80 42 108 0 108C-42 108 -76 80 -76 30C-76 -26 -48 -104 0 -104Z',
    '#C9DC7C',
  ),
  disc(0, 36, 44, '#7A4B2C'),
  line('M-20 18C-14 8 -4 4 6 4', '#B27A50', 8),
];

const salmon = [
  path(
    'M-170 -40C-100 -80 90 -84 160 -40C180 10 150 62 100 70C0 84 -110 80 -160 50C-184 24 -186 -16 -170 -40Z',
    '#F0805A',
  ),
  line(
    'M-116 -46C-86 -10 -92 30 -112 58M-46 -60C-14 -16 -18 32 -42 66M28 -62C60 -20 56 30 32 66M98 -50C124 -16 120 26 100 54',
    '#FBC0A2',
    9,
  ),
];

/**
 * `flatMap` keeps the list flat, two discs for each berry, as `at` needs strings. Neighbours may
 * overlap: 0 0 and 38 -40 are about 55 apart, less than two radii of 30, and the later one lies on
 * top.
 */
const berries = [
  [0, 0],
  [56, 18],
  [20, 54],
  [-44, 38],
  [-26, -48],
  [38, -40],
].flatMap(([x, y]) => [disc(x, y, 30, '#3B4F9E'), disc(x - 7, y - 8, 11, '#7F92DB')]);

/**
 * x, y and the turn in degrees. These groups sit inside the one made where the almonds are used,
 * so both transforms apply: at 1020 440 with scale 1.1, the almond at 70 16 lands at 1097 457.6.
 */
const almonds = [
  [0, 0, 20],
  [70, 16, -30],
  [18, 62, 70],
  [-58, 40, 10],
].map(([x, y, turn]) =>
  at(
    x,
    y,
    turn,
    1,
    path('M-40 0C-20 -26 20 -24 42 0C20 24 -20 26 -40 0Z', '#B97B45'),
    line('M-24 0H22', '#8A5730', 4),
  ),
);

export const food = [
  table(
    'src/images/poached-egg-with-vegetables.jpg',
    plate(600, 320, 400),
    at(380, 250, -24, 1.25, ...leaf('#4E9A5B', '#8CCB7F')),
    at(430, 420, 28, 1.2, ...leaf('#3F8350', '#7DBB5D')),
    at(800, 220, 200, 1.2, ...leaf('#4E9A5B', '#8CCB7F')),
    at(760, 400, 8, 1, ...asparagus),
    at(730, 450, 14, 1, ...asparagus),
    at(600, 305, 0, 1.25, ...egg),
    at(404, 330, 10, 1.15, ...tomato),
    at(846, 306, 40, 1.1, ...tomato),
  ),
  table(
    'src/screens/(common)/zone-explainable-score/_details/images/glucose_friendly.jpg',
    plate(420, 320, 300),
    at(330, 250, -20, 1.2, ...leaf('#4E9A5B', '#8CCB7F')),
    at(520, 230, 190, 1.1, ...leaf('#3F8350', '#7DBB5D')),
    at(420, 350, -8, 1.15, ...salmon),
    shadow(860, 320, 104, 134),
    at(850, 306, 16, 1.05, ...avocado),
    at(1030, 200, 0, 1.05, ...berries),
    at(1020, 440, 0, 1.1, ...almonds),
    at(90, 470, 30, 1, ...tomato),
  ),
];
