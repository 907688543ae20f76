import { disc, fade, glow, line, path as shape, scene } from '../learn-more/shapes.mjs';

/** A path that leads over hills into the morning. Texts stand on its lower half. */
export const path = scene(
  [
    fade('sky', '#16404F', '#3E7F80', '#E9B77E', '#F6D9A8'),
    glow('glow', '#FFE7B8', 0.9),
    fade('sun', '#FFF6DC', '#F8C87E'),
    fade('far', '#6E9A90', '#8FAF97'),
    fade('mid', '#3B766C', '#4F8A74'),
    fade('near', '#1D5650', '#12413F'),
    fade('front', '#103B39', '#061A1B'),
    fade('way', '#F7DDB0', '#C9A777', '#6D6A55'),
  ],
  '<rect width="900" height="1950" fill="url(#sky)" />',
  disc(450, 640, 560, 'url(#glow)'),
  disc(450, 640, 110, 'url(#sun)'),
  shape('M0 700C140 610 260 640 400 690S700 640 900 600V1000H0Z', 'url(#far)'),
  shape('M0 820C200 720 340 760 480 800S760 760 900 720V1200H0Z', 'url(#mid)'),
  shape('M0 1010C180 900 420 900 560 940S800 960 900 920V1500H0Z', 'url(#near)'),
  shape('M0 1330C260 1200 520 1210 900 1300V1950H0Z', 'url(#front)'),
  shape(
    'M470 800C520 840 560 870 520 920C470 985 330 1020 360 1110C392 1200 620 1260 560 1420C500 1580 260 1700 190 1950H700C690 1700 760 1560 740 1400C716 1210 440 1180 430 1105C424 1040 560 1000 586 925C606 866 540 826 484 799Z',
    'url(#way)',
    'opacity=".85"',
  ),
  line('M120 470C140 450 160 450 176 470C192 450 212 450 232 470', '#16404F', 6, 'opacity=".6"'),
  line('M270 410C284 396 298 396 310 410C322 396 336 396 350 410', '#16404F', 5, 'opacity=".5"'),
);
