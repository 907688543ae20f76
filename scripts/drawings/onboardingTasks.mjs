/**
 * One picture for each set-up task: a slab that lies in space, and on it what the task is about. Seen from above at
 * an angle, so that all of them look like pieces of one board.
 */
const PAPER = '#F5F5F5';
const GRAPHITE = '#232729';
const STEEL = '#2D7797';
/**
 * The accent: the helpers below paint with it unless told otherwise, and the rim of the slab is
 * drawn in it too.
 */
const SIGNAL = '#7DD6FD';

/**
 * The width is in units of the slab and is skewed with it, so a stroke does not look equally thick
 * in all directions. At 5, one that runs upright in the finished view is about 13.8 units wide,
 * and one that runs level about 8.
 */
const line = (d, color = SIGNAL, width = 5) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * For filled areas only: it sets no stroke, so thin details need `line`.
 */
const shape = (d, color = SIGNAL) => `<path d="${d}" fill="${color}"/>`;
const circle = (x, y, r, color = SIGNAL) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`;
/**
 * `x` and `y` are the top left corner, unlike `circle`, which takes its centre. Motifs are strings
 * joined with `+`, so a later piece covers an earlier one.
 */
const box = (x, y, width, height, color, r = 5) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${color}"/>`;

/** Drawn on a slab of 100 by 100. */
const MOTIFS = {
  'welcome-compass':
    circle(50, 50, 34, PAPER) +
    circle(50, 50, 28, GRAPHITE) +
    shape('M50 26L58 52L50 50L42 52Z') +
    shape('M50 74L42 48L50 50L58 48Z', PAPER),
  'about-you-digital-twin':
    box(22, 12, 56, 76, PAPER, 8) +
    circle(50, 36, 11, STEEL) +
    shape('M30 68Q30 50 50 50T70 68Z', STEEL) +
    line('M30 78H46L50 72L55 82L59 78H70', SIGNAL, 3.5),
  'programs-orientation':
    box(14, 18, 30, 28, PAPER) +
    box(56, 18, 30, 28, PAPER) +
    box(14, 56, 30, 28, PAPER) +
    box(56, 56, 30, 28, SIGNAL) +
    line('M21 32L27 38L37 26', STEEL, 4) +
    line('M63 32L69 38L79 26', STEEL, 4) +
    line('M21 70L27 76L37 64', STEEL, 4),
  'connect-glucose-curve':
    line('M14 82V18M14 82H86', PAPER, 4) +
    line('M20 66C30 66 32 34 42 34S54 62 64 62S76 44 84 44', SIGNAL, 6) +
    circle(42, 34, 6, PAPER),
  'labwork-baseline':
    box(16, 16, 44, 68, PAPER) +
    line('M25 32H50M25 44H50M25 56H42', STEEL, 4) +
    box(68, 22, 16, 58, PAPER, 8) +
    box(71, 48, 10, 29, SIGNAL, 5),
  'my-program-calendar':
    box(14, 20, 72, 64, PAPER, 7) +
    box(14, 20, 72, 16, STEEL, 7) +
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map((day) =>
        box(22 + (day % 4) * 15, 44 + Math.floor(day / 4) * 17, 11, 11, day < 5 ? SIGNAL : '#D5DADD', 3),
      )
      .join(''),
  'apple-notification':
    box(26, 8, 48, 84, GRAPHITE, 9) +
    box(30, 13, 40, 74, PAPER, 6) +
    box(18, 26, 64, 24, SIGNAL, 7) +
    circle(30, 38, 6, PAPER) +
    line('M42 34H70M42 42H60', PAPER, 4),
  'health-data':
    shape('M50 82C22 62 14 46 18 32C22 18 40 16 50 32C60 16 78 18 82 32C86 46 78 62 50 82Z', PAPER) +
    line('M18 50H36L43 36L52 62L59 50H82', STEEL, 5),
  'first-meal':
    circle(50, 50, 36, PAPER) +
    circle(50, 50, 26, '#E3E8EA') +
    shape('M50 50L50 26A24 24 0 0 1 74 50Z', SIGNAL) +
    shape('M50 50L74 50A24 24 0 0 1 38 71Z', STEEL) +
    shape('M50 50L38 71A24 24 0 0 1 50 26Z', '#9BC7A5'),
  'learn-basics':
    box(12, 26, 44, 56, '#C9D2D6') +
    box(22, 20, 44, 56, '#E3E8EA') +
    box(34, 14, 50, 60, PAPER) +
    line('M42 56C50 56 50 34 59 34S68 50 76 50', SIGNAL, 5) +
    line('M42 64H66', STEEL, 3.5),
  'finish-line':
    line('M16 80C34 80 30 56 48 56S58 34 66 30', PAPER, 6) +
    circle(16, 80, 5, SIGNAL) +
    line('M66 30V78', STEEL, 4) +
    shape('M66 14L90 24L66 36Z', SIGNAL),
  'ai-assistant-chat':
    box(12, 18, 60, 38, PAPER, 9) +
    shape('M24 54V68L38 54Z', PAPER) +
    line('M22 42C32 42 32 28 42 28S52 40 62 36', STEEL, 4.5) +
    box(40, 62, 48, 24, SIGNAL, 9) +
    line('M50 74H78', PAPER, 4),
};

/** Lays a drawing of 100 by 100 on the ground, `height` above it. */
const laid = (height, content) =>
  `<g transform="matrix(1.95 1.126 -1.95 1.126 256 ${165 - height})">${content}</g>`;

/**
 * Stacks layers from the ground up. `laid` maps a point to 256 + 1.95(x − y) across and 165 +
 * 1.126(x + y) − height down, so the corners of a slab on the ground land at (256, 165), (451,
 * 277.6), (256, 390.2) and (61, 277.6). The shadow lies 34 below; six dark slabs, 4 apart, run
 * together into the side wall, and the lighter top closes them at 24. The motif is laid twice:
 * blackened at 26 as its own shadow, then in colour at 38, so it seems to float. The view box has
 * the proportions of 512 by 390; change them together.
 */
export const onboardingTasks = Object.entries(MOTIFS).map(([name, motif]) => ({
  file: `src/images/onboarding-tasks/${name}.png`,
  width: 512,
  height: 390,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="46 112 420 320">
    ${laid(-34, `<rect x="4" y="4" width="100" height="100" rx="14" fill="#000" opacity=".22"/>`)}
    ${[0, 4, 8, 12, 16, 20].map((height) => laid(height, `<rect width="100" height="100" rx="12" fill="#10262f"/>`)).join('')}
    ${laid(24, `<rect width="100" height="100" rx="12" fill="#1d4a5e"/><rect x="1" y="1" width="98" height="98" rx="11" fill="none" stroke="${SIGNAL}" stroke-opacity=".35"/>`)}
    ${laid(26, `<g opacity=".28" style="filter:brightness(0)">${motif}</g>`)}
    ${laid(38, motif)}
  </svg>`,
}));
