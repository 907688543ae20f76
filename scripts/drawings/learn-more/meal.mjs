/*
 * Shows a hand holding a phone over a meal, with the meal again on the phone's screen. `plate` is
 * one string around 0, 0 that is placed twice, large on the table and at .37 on the screen, so the
 * two can't differ. The hand is split by the phone: the forearm and one finger are painted before
 * it, the thumb and fingertips after it, and so it seems to grip.
 */
import { disc, fade, glow, limb, line, path, scene } from './shapes.mjs';

const skin = '#C98A62';
/**
 * For the finger that is painted before the phone and mostly hidden by it.
 */
const shade = '#A96C48';
/** Leaves, grains and salmon on a plate around 0, 0. */
const plate = [
  disc(0, 0, 214, '#F8F6F2'),
  disc(0, 0, 168, '#ECE6DC'),
  path('M-140 -20C-150 -110 -60 -150 0 -140C-20 -90 -10 -40 -40 0C-70 40 -130 40 -140 -20Z', '#4E9A5B'),
  path(
    'M-120 -40C-110 -90 -60 -110 -20 -110M-110 0C-80 -10 -60 -40 -50 -70',
    'none',
    'stroke="#8CCB7F" stroke-width="9" stroke-linecap="round"',
  ),
  path('M14 -140C90 -140 146 -80 144 -10C100 0 60 -20 20 -10C0 -50 0 -100 14 -140Z', '#EFB04A'),
  line('M50 -96V-96.1M90 -70V-70.1M60 -50V-50.1M110 -34V-34.1M32 -118V-118.1M88 -104V-104.1', '#FBE0A6', 14),
  path('M-110 66C-60 20 70 0 130 30C140 80 80 138 0 140C-60 140 -100 110 -110 66Z', '#F0805A'),
  line('M-66 66C-30 60 -10 90 -16 122M-10 44C20 50 40 84 34 124M52 34C80 46 92 70 86 98', '#FBC0A2', 8),
].join('');

/**
 * The clip rounds the corners of the screen, and its rect has the same numbers as the brown one it
 * cuts, so both must change together. The small plate has a radius of about 79, within the
 * screen's half width of 92. The fingertips come as a nested array, which `scene` flattens.
 */
export const meal = scene(
  [
    fade('table', '#7A4B36', '#3A2A26', '#142422', '#081A1A'),
    glow('glow', '#F8C27A', 0.55),
    '<clipPath id="screen"><rect x="-92" y="-176" width="184" height="352" rx="20"/></clipPath>',
  ],
  '<rect width="900" height="1950" fill="url(#table)"/>',
  line('M0 90H900M0 300H900M0 520H900M0 750H900M0 990H900M0 1240H900', '#000000', 4, 'opacity=".14"'),
  disc(700, 200, 620, 'url(#glow)'),
  '<ellipse cx="556" cy="458" rx="222" ry="218" fill="#000000" opacity=".25"/>',
  `<g transform="translate(540 430)">${plate}</g>`,
  line('M828 250V610', '#D9DEDC', 13),
  line('M806 250V320C806 350 850 350 850 320V250M828 250V330', '#D9DEDC', 9),
  // The phone that sees the meal
  '<g transform="translate(262 520) rotate(-11)">',
  path(limb('150 60 34, 96 30 24'), shade),
  path(limb('-470 250 84, -300 236 74, -118 190 60'), skin),
  '<rect x="-104" y="-190" width="208" height="380" rx="32" fill="#0D1113"/>',
  '<g clip-path="url(#screen)"><rect x="-92" y="-176" width="184" height="352" fill="#5B3A2C"/>' +
    `<g transform="translate(0 -20) scale(.37)">${plate}</g></g>`,
  line('M-76 -76V-104H-48M48 -104H76V-76M76 36V64H48M-48 64H-76V36', '#7DF0DC', 7),
  disc(0, 128, 22, '#FFFDF9'),
  disc(0, 128, 16, '#1D7D6C'),
  path(limb('-124 196 54, -104 120 27, -72 70 19'), skin),
  [-60, -10, 40, 88].map((y) => path(limb(`112 ${y} 20, 92 ${y + 4} 17`), skin)),
  '</g>',
);
