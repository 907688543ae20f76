/*
 * Paints a swimmer in a pool seen from above, as a `scene` for the learn-more pictures. The water
 * covers the whole height, and tiles, edge, ladder and ripples lie over it before the swimmer. The
 * swimmer is drawn level along x, head to the left, and one group then turns the whole body by 24
 * degrees and moves it to 450 470, about the middle of the two large rings.
 */
import { disc, fade, glow, limb, line, path, scene } from './shapes.mjs';

const skin = '#B9774F';
const hair = '#2A1A16';
const suit = '#F57456';
/** A small wave that catches the light. */
const ripple = (x, y, width, opacity) =>
  line(`M${x} ${y}q${width / 4} -24 ${width / 2} 0t${width / 2} 0`, '#C9F3EA', 6, `opacity="${opacity}"`);

/**
 * The ripples grow fainter on the way down, from 0.5 at y 300 to 0.07 at 1420, which keeps the
 * part for the text quiet. In the swimmer's group the shadow comes first, moved by 16 34. The suit
 * follows the joints of the body but is a little wider at waist and hips, 39 over 38 and 51 over
 * 50, so no skin shows beside it, while it starts 14 lower at the shoulders and leaves them bare.
 * The head is a disc of hair with a smaller face on it.
 */
export const pool = scene(
  [
    fade('water', '#4FB8AE', '#2B8582', '#0F4A4C', '#08292B', '#061A1B'),
    glow('glow', '#FBE6B4', 0.7),
    fade('edge', '#C9AE82', '#A88A62'),
  ],
  '<rect width="900" height="1950" fill="url(#water)"/>',
  disc(760, 120, 560, 'url(#glow)'),
  // Tiles on the floor; the edge with its ladder
  line(
    'M0 330H900M0 500H900M0 680H900M0 870H900M120 170L40 1100M330 170L300 1100M570 170L600 1100M780 170L860 1100',
    '#E6FFF8',
    4,
    'opacity=".09"',
  ),
  '<rect width="900" height="120" fill="url(#edge)"/><rect y="120" width="900" height="22" fill="#DCCBA8"/><rect y="142" width="900" height="34" fill="#1D6E70"/>',
  line('M150 0V120M360 0V120M570 0V120M780 0V120', '#B99B70', 4, 'opacity=".5"'),
  line(
    'M60 142V176M120 142V176M180 142V176M240 142V176M300 142V176M360 142V176M420 142V176M480 142V176M540 142V176M600 142V176M660 142V176M720 142V176M780 142V176M840 142V176',
    '#4FB8AE',
    4,
    'opacity=".6"',
  ),
  line(
    'M706 250V90C706 50 650 50 650 84M796 250V90C796 50 740 50 740 84M706 190H796M706 232H796',
    '#EAF1EF',
    11,
  ),
  ripple(60, 300, 150, 0.5),
  ripple(470, 236, 150, 0.4),
  ripple(40, 640, 170, 0.35),
  ripple(700, 700, 150, 0.35),
  ripple(330, 800, 190, 0.22),
  ripple(90, 900, 160, 0.16),
  ripple(620, 960, 180, 0.14),
  ripple(300, 1120, 200, 0.1),
  ripple(640, 1300, 180, 0.08),
  ripple(120, 1420, 200, 0.07),
  '<ellipse cx="460" cy="470" rx="320" ry="210" fill="none" stroke="#D8FBF3" stroke-width="5" opacity=".35"/><ellipse cx="460" cy="470" rx="390" ry="262" fill="none" stroke="#D8FBF3" stroke-width="4" opacity=".2"/>',
  '<g transform="translate(450 470) rotate(24)">',
  path(limb('-40 30 60, 150 30 44, 330 50 20'), '#0B4648', 'opacity=".35" transform="translate(16 34)"'),
  path(limb('100 -24 36, 214 -40 27, 322 -28 16, 354 -32 9'), skin),
  path(limb('100 24 36, 218 36 27, 326 24 16, 358 22 9'), skin),
  path(limb('-66 -44 22, -92 -140 17, -30 -214 12') + limb('-66 44 22, -84 142 17, -10 206 12'), skin),
  path(limb('-60 0 46, 10 0 38, 90 0 50'), skin),
  path(limb('-48 0 44, 10 0 39, 88 0 51'), suit),
  path(limb('-112 0 17, -76 0 20'), '#A5673F'),
  path(
    'M-150 -44C-200 -70 -246 -50 -262 -20C-240 -14 -262 10 -250 34C-220 30 -214 58 -180 52C-160 50 -130 40 -130 0Z',
    hair,
  ),
  disc(-148, 0, 40, hair),
  '<ellipse cx="-140" cy="0" rx="34" ry="31" fill="' + skin + '"/>',
  '<rect x="-152" y="-25" width="19" height="22" rx="9" fill="#1B1F1D"/><rect x="-152" y="3" width="19" height="22" rx="9" fill="#1B1F1D"/>',
  line('M-142 -4V4', '#1B1F1D', 4),
  line('M-122 -8C-118 -3 -118 3 -122 8', '#7C3F2A', 4),
  '</g>',
);
