/*
 * Paints a runner on a hill before a low sun, as a `scene` for the learn-more pictures. Three
 * ridges overlap from far to near, and the nearest fills the rest down to 1950.
 */
import { disc, fade, glow, limb, path, scene } from './shapes.mjs';

const skin = '#B9774F';
/**
 * Darker skin for the neck and for the arm behind the body.
 */
const shade = '#8F5636';
const hair = '#2A1A16';

/**
 * The runner is drawn around the hip at 0 0, which lands at 480 505. The leg and arm on the far
 * side come before the jumper, the near ones after it, so swapping lines would turn the body
 * around.
 */
export const jogging = scene(
  [
    fade('sky', '#0F333C', '#2B6468', '#D98B5A'),
    fade('sun', '#FBE6B4', '#F0A24C'),
    glow('glow', '#F8C27A'),
    fade('far', '#A96F55', '#3B5F5C'),
    fade('mid', '#2C6A63', '#12413E'),
    fade('near', '#124A44', '#082B29', '#061C1B'),
  ],
  '<rect width="900" height="900" fill="url(#sky)"/>',
  disc(560, 470, 560, 'url(#glow)'),
  disc(560, 470, 215, 'url(#sun)'),
  path('M0 600C130 500 220 510 330 570S560 640 690 560S860 510 900 530V1000H0Z', 'url(#far)'),
  path('M0 700C160 640 300 660 450 690S760 640 900 670V1100H0Z', 'url(#mid)'),
  path('M0 905C210 905 330 815 520 795S800 825 900 855V1950H0Z', 'url(#near)'),
  '<g transform="translate(480 505) scale(.97)">',
  path(limb('-6 -2 26, -70 92 19, -170 112 13'), '#0E3D3A'),
  path(limb('-170 112 12, -188 84 10'), '#F8F6F2'),
  path(limb('-10 -148 17, -62 -96 14, -18 -52 11'), shade),
  path(limb('24 -170 13, 34 -204 13'), shade),
  path(limb('10 -140 34, -1 -18 30'), '#F57456'),
  path(limb('0 0 32, 92 62 21, 70 172 13'), '#15564F'),
  path(limb('70 176 13, 100 188 10'), '#FFFDF9'),
  disc(44, -226, 31, skin),
  path('M14 -232C14 -262 44 -270 66 -252C52 -246 44 -236 34 -214C22 -212 14 -220 14 -232Z', hair),
  path('M20 -244C-8 -256 -40 -236 -62 -248C-54 -218 -18 -216 18 -226Z', hair),
  path(limb('22 -148 18, 24 -78 15, 90 -100 11'), skin),
  '</g>',
);
