/*
 * Composes the wide pictures behind the titles of logs as SVG text, which draw.mjs turns into JPEG
 * files of 1200 by 640. `header` puts the gradients into the definitions and joins the shapes in
 * the order given, so a later shape covers an earlier one. Shapes find their gradients by id, and
 * each picture is an SVG of its own, so all of them can reuse the names `ground` and `light`.
 */
import { disc, fade, glow, line, path } from './learn-more/shapes.mjs';

/** Stands faintly behind the title of a log, so it is made of a few large shapes. */
const header = (name, definitions, ...shapes) => ({
  file: `src/images/entry-headers/${name}.jpg`,
  width: 1200,
  height: 640,
  svg: `<svg viewBox="0 0 1200 640"><defs>${definitions.join('')}</defs>${shapes.flat().join('')}</svg>`,
});
/**
 * One string serves every header, yet each looks different, because it takes the gradient called
 * `ground` from the picture it stands in. A header without that `fade` would lose its background.
 */
const ground = '<rect width="1200" height="640" fill="url(#ground)"/>';
/**
 * Each star is x, y and radius. The discs made from them arrive as a nested array, which `header`
 * flattens by one level.
 */
const STARS = [
  [90, 90, 4],
  [210, 210, 3],
  [330, 70, 5],
  [470, 160, 3],
  [590, 60, 4],
  [700, 230, 3],
  [1010, 260, 4],
  [1120, 80, 5],
  [160, 330, 3],
  [420, 300, 4],
];

/**
 * In `note`, groups open and close in separate strings, so their order matters: one string ends
 * the tilted paper and starts the pencil, and the last rect ends the pencil. The pencil is drawn
 * upright with its tip at 0 170, and after the turn of 38 degrees and the move the tip lies near
 * 795 464.
 */
export const entryHeaders = [
  header(
    'sleep',
    [fade('ground', '#171A3D', '#2C2C66', '#5B4A8C'), glow('light', '#F4E8C8', 0.5)],
    ground,
    STARS.map(([x, y, radius]) => disc(x, y, radius, '#F4E8C8')),
    disc(870, 170, 240, 'url(#light)'),
    path('M940 90A96 96 0 1 0 960 230A76 76 0 1 1 940 90Z', '#F7EBCB'),
    path('M0 470C200 380 380 400 560 470S960 560 1200 430V640H0Z', '#3A356F'),
    path('M0 560C260 470 520 560 760 540S1080 500 1200 540V640H0Z', '#232250'),
  ),
  header(
    'exercise',
    [fade('ground', '#F6C48B', '#EF9B6C', '#C9685B'), glow('light', '#FFF2CF', 0.9)],
    ground,
    disc(820, 250, 330, 'url(#light)'),
    disc(820, 250, 84, '#FFF0C9'),
    path('M0 400L230 210L400 350L560 240L820 420L1010 300L1200 400V640H0Z', '#A4525A'),
    path('M0 480C260 400 520 440 760 470S1080 440 1200 470V640H0Z', '#5F3F56'),
    path(
      'M500 640C560 560 690 560 660 500S560 470 620 462C700 470 770 490 740 540S700 590 760 640Z',
      '#F3D3A6',
    ),
  ),
  header(
    'note',
    [fade('ground', '#CBB79A', '#B79E7D', '#9C8263')],
    ground,
    '<g transform="rotate(-7 600 320)">',
    '<rect x="250" y="90" width="620" height="640" rx="18" fill="#FBF7EC"/>',
    line('M310 210H810M310 290H810M310 370H810M310 450H810M310 530H810', '#C8D5DC', 5),
    line('M330 200C380 150 420 230 470 190S560 160 600 196M330 282C400 240 430 300 500 270', '#4D5B66', 8),
    '</g><g transform="translate(900 330) rotate(38)">',
    '<rect x="-24" y="-230" width="48" height="330" fill="#E9A23B"/>',
    path('M-24 100L0 170L24 100Z', '#F3DDB8'),
    path('M-8 147L0 170L8 147Z', '#3B3B3B'),
    '<rect x="-24" y="-270" width="48" height="40" rx="10" fill="#D9727A"/></g>',
  ),
];
