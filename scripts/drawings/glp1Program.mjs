/*
 * Turns a table of small still lifes into SVG pictures of 640 by 400, one for each name in
 * `PICTURES`. An entry begins with the two colours of its background, and all that follows is
 * markup, painted in order. The helpers return strings, so an entry can mix them freely with
 * shapes from shapes.mjs. The export at the end adds what all pictures share: the background
 * gradient, a soft white light in the middle, and the path that draw.mjs writes to.
 */
import { disc, fade, glow, line, path } from './learn-more/shapes.mjs';

/**
 * The size and the viewBox follow these two, but the shapes, the centre in `turned` and the light
 * are written out for 640 by 400 and would have to be moved by hand.
 */
const WIDTH = 640;
const HEIGHT = 400;
const PAPER = '#FFF8EA';
const INK = '#18463F';
/**
 * The top stone in `maintenance` spells this colour out in its markup, so a change here doesn't
 * reach it.
 */
const CORAL = '#E98A6B';
const SUN = '#F6C667';
const LEAF = '#5FA777';
const SEA = '#4C9FB0';

/**
 * A radius of half the shorter side makes the ends half circles, as on the tube in `labs-cgm`, 60
 * wide with a radius of 30. `more` comes after the radius, so a box with extra attributes has to
 * name its radius too.
 */
const box = (x, y, width, height, color, radius = 16, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}" ${more}/>`;
/**
 * Turns around 320 200, the middle of the picture, with positive angles clockwise. Shapes can thus
 * be laid out level and tilted together, as the dumbbell is by -14.
 */
const turned = (angle, ...shapes) => `<g transform="rotate(${angle} 320 200)">${shapes.join('')}</g>`;
/**
 * x and y are the foot of the leaf, and its tip is 104 above. Angle and size work from the foot,
 * so leaves given the same point fan out from one stem: 52 leans right, -52 left.
 */
const leaf = (x, y, angle, color = LEAF, size = 1) =>
  path(
    'M0 0C-26 -30 -26 -74 0 -104C26 -74 26 -30 0 0Z',
    color,
    `transform="translate(${x} ${y}) rotate(${angle}) scale(${size})"`,
  );
/**
 * Around its 0, 0 the egg reaches from -92 to 86, as the half circle of radius 70 starts at 16,
 * and it is 140 wide.
 */
const egg = (x, y, angle) =>
  `<g transform="translate(${x} ${y}) rotate(${angle})">${path('M0 -92C50 -92 70 -20 70 16A70 70 0 0 1 -70 16C-70 -20 -50 -92 0 -92Z', PAPER)}${disc(0, 14, 34, SUN)}${disc(-10, 4, 9, '#FFE3A3')}</g>`;
/**
 * x and y are near the middle of the tick, not its corner: 246 190 gives a stroke through 234 190,
 * 243 200 and 260 178.
 */
const tick = (x, y) => line(`M${x - 12} ${y}L${x - 3} ${y + 10}L${x + 14} ${y - 12}`, LEAF, 8);

/** Each stands on a soft light between two colours. */
const PICTURES = {
  guide: [
    ['#BFE0D2', '#F5E4BC'],
    disc(470, 120, 46, SUN),
    path('M0 290C130 190 260 210 360 260S560 250 640 200V400H0Z', LEAF),
    path('M0 350C160 290 330 300 640 330V400H0Z', '#3E7D63'),
    line('M250 400C270 350 400 340 350 300S240 282 300 246', PAPER, 16),
    line('M300 246V150', INK, 7),
    path('M303 152L372 174L303 198Z', CORAL),
  ],
  'medication-basics': [
    ['#C9E2EA', '#EDF1E2'],
    turned(
      -28,
      box(170, 168, 240, 64, PAPER, 30),
      box(170, 168, 92, 64, SEA, 30),
      box(290, 184, 84, 32, '#D8E9EA', 10),
      box(410, 186, 34, 28, INK, 6),
      line('M444 200H492', INK, 5),
    ),
    path('M510 250C536 286 544 300 544 316A34 34 0 0 1 476 316C476 300 484 286 510 250Z', SEA),
  ],
  'side-effects': [
    ['#F3D8C7', '#F7EBD6'],
    path('M196 190H420V250A90 90 0 0 1 330 340H286A90 90 0 0 1 196 250Z', PAPER),
    line('M420 212H444A34 34 0 0 1 444 280H414', PAPER, 16),
    box(180, 340, 260, 14, '#D9B59C', 7),
    line(
      'M250 160C232 138 268 122 250 96M308 160C290 138 326 122 308 96M366 160C348 138 384 122 366 96',
      CORAL,
      9,
    ),
    leaf(308, 290, 24, LEAF, 0.6),
    leaf(308, 290, -28, '#7DBB8F', 0.5),
  ],
  'food-meal-guidance': [
    ['#D7E7C8', '#F4EBCF'],
    disc(320, 204, 132, PAPER),
    disc(320, 204, 104, '#F1E6CF'),
    path('M320 204V104A100 100 0 0 1 320 304Z', CORAL),
    path('M320 204V104A100 100 0 0 0 220 204Z', LEAF),
    path('M320 204H220A100 100 0 0 0 320 304Z', SUN),
    line('M130 110V170M150 110V170M170 110V170M150 170V310M130 168Q150 190 170 168', INK, 8),
    line('M500 110V310M500 112Q530 160 500 204', INK, 9),
  ],
  protein: [['#CFE3EC', '#F2E9D3'], egg(238, 222, -18), egg(404, 212, 14)],
  fiber: [
    ['#DCE9C4', '#F6EBC8'],
    line('M320 360C316 280 324 200 320 90', '#C08B3A', 9),
    ...[0, 1, 2, 3].flatMap((row) => [
      leaf(320, 330 - 58 * row, 52, '#E0A94A', 0.82),
      leaf(320, 330 - 58 * row, -52, SUN, 0.82),
    ]),
    leaf(320, 112, 0, '#E0A94A', 0.7),
  ],
  exercise: [
    ['#F7D9B5', '#F3E7D3'],
    turned(
      -14,
      box(200, 186, 240, 28, INK, 10),
      box(176, 118, 44, 164, CORAL),
      box(420, 118, 44, 164, CORAL),
      box(138, 146, 38, 108, '#C76A50', 12),
      box(464, 146, 38, 108, '#C76A50', 12),
    ),
  ],
  'sleep-stress': [
    ['#2F3A66', '#6B6A9C'],
    path('M356 86A112 112 0 1 0 430 268A92 92 0 1 1 356 86Z', '#F7E7BE'),
    [
      [150, 110, 5],
      [210, 250, 4],
      [470, 110, 6],
      [520, 220, 4],
      [120, 300, 4],
    ]
      .map(([x, y, radius]) => disc(x, y, radius, '#F7E7BE'))
      .join(''),
    path('M380 330A34 34 0 0 1 412 292A50 50 0 0 1 506 292A34 34 0 0 1 536 330Z', '#A9A8CF'),
  ],
  'labs-cgm': [
    ['#C6E4DF', '#EAF0DF'],
    line('M80 270C150 270 160 180 220 180S290 250 350 250S430 140 560 150', SEA, 12),
    disc(220, 180, 17, PAPER),
    disc(220, 180, 9, CORAL),
    turned(
      16,
      box(400, 90, 60, 200, PAPER, 30),
      box(400, 190, 60, 100, CORAL, 30),
      box(400, 180, 60, 50, CORAL, 0),
      box(388, 82, 84, 20, INK, 10),
    ),
  ],
  adherence: [
    ['#D5E4F0', '#F3EBDA'],
    box(190, 84, 260, 240, PAPER, 24),
    path('M190 140V108A24 24 0 0 1 214 84H426A24 24 0 0 1 450 108V140Z', CORAL),
    line('M250 66V104M390 66V104', INK, 10),
    tick(246, 190),
    tick(320, 190),
    tick(394, 190),
    tick(246, 262),
    tick(320, 262),
    disc(394, 262, 13, '#E6DCC6'),
  ],
  plateaus: [
    ['#F5D3B0', '#F6E9CB'],
    disc(500, 110, 44, SUN),
    path('M0 400L90 250L170 320L250 150H430L520 280L590 240L640 300V400Z', '#C77F5C'),
    path('M250 150H430L462 196C400 220 290 210 226 200Z', PAPER),
    path('M0 400C180 330 420 350 640 340V400Z', '#8A5545'),
  ],
  maintenance: [
    ['#CFE6DB', '#F1EDDB'],
    '<ellipse cx="320" cy="318" rx="128" ry="34" fill="#5F7F78"/>',
    '<ellipse cx="314" cy="258" rx="98" ry="30" fill="#86A79B"/>',
    '<ellipse cx="326" cy="204" rx="72" ry="26" fill="#E3C79A"/>',
    '<ellipse cx="318" cy="158" rx="48" ry="22" fill="#E98A6B"/>',
    leaf(322, 140, 12, LEAF, 0.5),
    leaf(318, 140, -30, '#7DBB8F', 0.42),
  ],
  tapering: [
    ['#DAD9EC', '#F5EBDD'],
    [150, 122, 94, 66, 38]
      .map((height, step) =>
        box(120 + 84 * step, 310 - height, 64, height, SEA, 14, `opacity="${1 - 0.17 * step}"`),
      )
      .join(''),
    line('M130 120C220 130 340 190 500 240', CORAL, 8, 'stroke-dasharray="2 20"'),
    disc(510, 244, 12, CORAL),
  ],
};

/**
 * The first element of an entry is split into `top` and `bottom`, and the rest is joined without
 * flattening. A list inside an entry must therefore be spread, like the leaves in `fiber`, or
 * joined on the spot, like the stars in `sleep-stress`, or commas get into the markup. In
 * `tapering` all bars stand on y 310: step 2 is 94 high, so it starts at x 288 and y 216, with an
 * opacity of about 0.66. The light goes under the shapes, right after the background.
 */
export const glp1Program = Object.entries(PICTURES).map(([name, [[top, bottom], ...shapes]]) => ({
  file: `src/images/glp1-program/${name}.jpg`,
  width: WIDTH,
  height: HEIGHT,
  svg:
    `<svg viewBox="0 0 ${WIDTH} ${HEIGHT}"><defs>${fade('ground', top, bottom)}${glow('light', '#FFFFFF', 0.5)}</defs>` +
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#ground)"/>${disc(320, 190, 230, 'url(#light)')}${shapes.join('')}</svg>`,
}));
