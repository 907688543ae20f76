/*
 * Paints an evening by the sea with somebody at the rail, as one tall `scene` that draw.mjs places
 * among the learn-more pictures. The shapes go from back to front: sky, sun and sea, then wall,
 * floor and rail, then the person and the plant. All but the sky stand in a group that the first
 * string opens and the last one closes.
 */
import { disc, fade, glow, limb, line, path, scene } from './shapes.mjs';

const skin = '#8A5638';
const hair = '#1F1512';
/**
 * Nine bars in a single path, 56 apart from x 446 to 894. They end at 800, where the floor begins.
 */
const bars = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((index) => `M${446 + index * 56} 520V800`).join('');

/**
 * The group lifts everything by 34, so the floor starts at 766 on the picture. Its height of 1300
 * takes it down to 2066, past the lower edge at 1950, and no bare strip is left there.
 */
export const balcony = scene(
  [
    fade('sky', '#14343F', '#41706E', '#E2A168'),
    fade('sun', '#FBE6B4', '#F2B35C'),
    glow('glow', '#F8C27A', 0.8),
    fade('sea', '#C08A62', '#2C6663', '#154845'),
    fade('wall', '#0F2A2C', '#0A1F20'),
    fade('floor', '#12383A', '#082726', '#061817'),
    fade('jumper', '#F3D9A6', '#D9A55E'),
  ],
  '<rect width="900" height="640" fill="url(#sky)"/><g transform="translate(0 -34)">',
  disc(640, 560, 520, 'url(#glow)'),
  disc(640, 560, 150, 'url(#sun)'),
  '<rect y="560" width="900" height="260" fill="url(#sea)"/>',
  line('M560 590H720M590 618H690M610 646H760M570 680H670', '#FBE3B0', 7, 'opacity=".55"'),
  path('M0 540C60 500 150 490 230 520S360 560 420 562H0Z', '#2F5F60'),
  // The balcony
  path('M0 0H210V830H0Z', 'url(#wall)'),
  path('M60 190H210V830H60Z', '#F2C27A', 'opacity=".16"'),
  '<rect y="800" width="900" height="1300" fill="url(#floor)"/>',
  line(bars, '#0B2324', 9),
  line('M420 512H920', '#0B2324', 20),
  // Somebody leaning on the rail
  path(limb('318 560 34, 330 690 25, 322 800 17'), '#123C40'),
  path(limb('322 812 15, 356 816 12'), '#F8F6F2'),
  path(limb('300 560 34, 284 690 25, 262 800 17'), '#1A4E52'),
  path(limb('262 812 15, 298 816 12'), '#FFFDF9'),
  path(limb('372 372 38, 310 540 40'), 'url(#jumper)'),
  path(limb('388 330 15, 398 296 15'), '#6E4229'),
  disc(412, 268, 37, skin),
  path('M376 276C366 226 410 212 444 236C428 246 416 252 408 282C402 300 386 300 376 276Z', hair),
  disc(374, 250, 20, hair),
  path(limb('384 372 24, 424 478 19, 506 488 14'), '#E8BE7C'),
  path(limb('506 488 13, 524 484 12'), skin),
  path('M518 446H556V492A10 10 0 0 1 546 502H528A10 10 0 0 1 518 492Z', '#F8F6F2'),
  line('M558 458C574 458 574 484 558 484', '#F8F6F2', 6),
  line('M530 428C522 414 540 406 532 390M546 430C538 416 556 408 548 392', '#FFFDF9', 5, 'opacity=".6"'),
  // A plant
  path('M70 700H150L140 812H80Z', '#B4623F'),
  line(
    'M110 700C110 640 90 600 60 570M110 700C112 630 130 590 164 560M110 700C108 640 112 590 108 540',
    '#2F8A74',
    16,
  ),
  '</g>',
);
