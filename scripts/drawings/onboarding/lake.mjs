/*
 * Composes a tall picture from gradients, which shapes name by id, and shapes painted from back to
 * front. The water comes after the sun and the hills and so cuts them off at 930, which leaves the
 * sun, with its centre at 900, half sunk. The reeds come last, in front of the shore.
 */
import { disc, fade, glow, line, path, scene } from '../learn-more/shapes.mjs';

/** A lake before sunrise. Texts stand on all of it, so nothing in it asks for attention. */
export const lake = scene(
  [
    fade('sky', '#0A2530', '#1D4F58', '#4D8580', '#E3A873'),
    glow('glow', '#F9CF93', 0.8),
    fade('sun', '#FCEBC3', '#F2AC60'),
    fade('far', '#5F827F', '#7F8F84'),
    fade('mid', '#2F5F62', '#3F6B68'),
    fade('near', '#123D41', '#1B4A4B'),
    fade('water', '#8C8068', '#2F5F60', '#12413F', '#061A1B'),
    fade('shore', '#0C2B2C', '#051516'),
  ],
  '<rect width="900" height="1950" fill="url(#sky)" />',
  disc(610, 900, 620, 'url(#glow)'),
  disc(610, 900, 92, 'url(#sun)'),
  path('M0 860L120 760L210 812L360 650L470 770L560 720L700 838L810 770L900 830V960H0Z', 'url(#far)'),
  path('M0 790L110 700L250 840L330 800L470 930H0Z', 'url(#mid)'),
  path('M900 800L800 742L690 868L600 900L560 950H900Z', 'url(#mid)'),
  path('M0 902C120 876 240 896 330 932H0Z', 'url(#near)'),
  '<rect y="930" width="900" height="1020" fill="url(#water)"/>',
  [0, 1, 2, 3, 4, 5, 6, 7].map((step) => {
    // The glints are centred on 610, below the sun, and narrow from a half width of 110 to 47 at
    // step 7.
    const half = 110 - step * 9;
    // The gaps grow towards the viewer: 956, 981, 1016 and so on to 1341.
    const y = 956 + step * (20 + step * 5);
    // Strokes thin from 7 to 3.5 and fade from 0.6 to 0.145; a step of 10 would take the opacity
    // below zero.
    return line(
      `M${610 - half} ${y}H${610 + half}`,
      '#FBE2B2',
      7 - step * 0.5,
      `opacity="${0.6 - step * 0.065}"`,
    );
  }),
  line('M80 1080H300M420 1190H520M90 1300H210M640 1420H830M250 1500H420', '#8FBDB4', 4, 'opacity=".22"'),
  path('M0 1700C180 1640 360 1690 520 1740S800 1790 900 1750V1950H0Z', 'url(#shore)'),
  line(
    'M96 1690C92 1600 100 1540 88 1450M126 1690C132 1610 126 1570 142 1490M160 1696C164 1640 178 1600 176 1560',
    '#0A2526',
    9,
  ),
  path('M88 1460C76 1420 80 1390 90 1370C100 1394 102 1424 94 1460Z', '#0A2526'),
  path('M138 1500C130 1462 138 1436 150 1418C158 1442 156 1474 148 1502Z', '#0A2526'),
);
