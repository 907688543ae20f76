/*
 * Draws the pictures that explain a glucose score: three with curves on shared axes and three bar
 * charts, each wrapped by `picture` in the same frame of 380 by 200. The font is read once while
 * the module loads, by a path relative to the working directory, so it has to be imported from a
 * run at the project's root.
 */
import { readFileSync } from 'node:fs';

import { line, path } from './learn-more/shapes.mjs';

/** One bitmap serves both themes, so all colours lie half way between a dark and a light card. */
const GREY = '#7F8B88';
const GREEN = '#159C82';
const CORAL = '#E0603F';

const font = readFileSync('node_modules/@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf');
/**
 * The font travels inside each picture as a data URL, so its texts need no installed font and no
 * request.
 */
const face = `<style>@font-face{font-family:Face;src:url(data:font/ttf;base64,${font.toString('base64')})}text{font:500 15px Face}</style>`;

/**
 * `words` go into the markup as they are, so `&` or `<` would have to be written as an entity.
 * With the anchor `end`, `x` is the right edge.
 */
const text = (x, y, words, color = GREY, anchor = 'start') =>
  `<text x="${x}" y="${y}" fill="${color}" text-anchor="${anchor}">${words}</text>`;

const dashes = 'stroke-dasharray="2 8"';
const axes = line('M30 24V166H350', GREY, 2);

const picture = (name, ...shapes) => ({
  file: `src/screens/(common)/zone-explainable-score/_details/images/${name}.png`,
  width: 380,
  height: 200,
  scale: 3,
  svg: `<svg viewBox="0 0 380 200">${face}${shapes.join('')}</svg>`,
});

/**
 * Starts and ends at the height of 130, so closing it with `Z` runs along the dashed base line and
 * encloses the area under the curve. Its peak at (178, 46) is where the upper dashed line starts;
 * move them together.
 */
const RISE =
  'M36 130C70 128 86 130 100 126C130 116 146 48 178 46C212 44 224 112 262 124C290 132 320 130 344 130';

/**
 * The shape of such a distribution, not anybody's figures: most values are near the lowest, and few are high.
 * Those that the page recommends are green.
 */
const HEIGHTS = [38, 82, 118, 124, 104, 80, 60, 44, 32, 23, 16, 11, 8];
/**
 * `good` gets the index of a bar: `index < 5` makes the five lowest values green. Bars stand on
 * 160, so a height of 124 starts at 36, and the thirteenth ends at 346.8, just within the base
 * line.
 */
const distribution = (name, good, low, high) =>
  picture(
    name,
    ...HEIGHTS.map(
      (height, index) =>
        `<rect x="${34 + index * 24.4}" y="${160 - height}" width="20" height="${height}" rx="4" fill="${good(index) ? GREEN : GREY}" opacity="${good(index) ? 1 : 0.5}"/>`,
    ),
    line('M30 162H350', GREY, 2),
    text(30, 184, low),
    text(350, 184, high, GREY, 'end'),
  );

export const scoreDetails = [
  picture(
    'glucose_increase',
    axes,
    line('M36 130H344', GREY, 2, dashes),
    line('M178 46H300', GREY, 2, dashes),
    line(RISE, CORAL, 4),
    line('M286 58V118M278 66L286 56L294 66M278 110L286 120L294 110', GREEN, 3),
    text(302, 92, 'Increase', GREEN),
    text(186, 38, 'Peak'),
    text(40, 154, 'Before the meal'),
  ),
  picture(
    'glucose_area_under_curve',
    axes,
    path(`${RISE}Z`, GREEN, 'opacity=".35"'),
    line('M36 130H344', GREY, 2, dashes),
    line(RISE, CORAL, 4),
    text(178, 106, 'Area', GREEN, 'middle'),
    text(40, 154, 'Before the meal'),
  ),
  picture(
    'glucose_slope',
    axes,
    line('M36 130H80C100 128 108 44 130 42C160 40 170 128 210 130', CORAL, 4),
    line('M80 130C130 128 180 74 224 72C270 70 300 128 344 130', GREEN, 4),
    text(140, 36, 'Steep', CORAL),
    text(236, 64, 'Gentle', GREEN),
    text(350, 186, 'Time', GREY, 'end'),
  ),
  distribution('glucose_increase_distribution_v1', (index) => index < 5, 'Small increase', 'Large increase'),
  distribution('auc_distribution_v1', (index) => index < 4, 'Small area', 'Large area'),
  distribution('glucose_slope_distribution_v1', (index) => index < 5, 'Gentle slope', 'Steep slope'),
];
