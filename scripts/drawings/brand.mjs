import { mark } from '../../src/images/brand/mark.ts';

const FOLDER = 'src/images/brand';

/** "Tidera" in lines as wide as the gap in the mark beside it, on 236 by 38. */
const LETTERS = [
  'M59.5 4H82.6M71 4V34', // T
  'M96.3 12V34M96.3 4V4.01', // i
  'M134.5 23A11 11 0 1 1 112.5 23A11 11 0 1 1 134.5 23M134.5 4V34', // d
  'M150.7 23H172.7A11 11 0 1 0 169.75 30.5', // e
  'M188.4 34V12M188.4 23A11 11 0 0 1 197.8 12', // r
  'M233.5 23A11 11 0 1 1 211.5 23A11 11 0 1 1 233.5 23M233.5 12V34', // a
].join('');

const logo = (color) => `<svg viewBox="0 0 236 38">
  <path d="${mark.above + mark.below}" transform="scale(1.9) translate(-2 -2)" fill="${color}"/>
  <path d="${LETTERS}" fill="none" stroke="${color}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;

const gradient = (id, top, bottom) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`;

/** The mark as a sun over the tide. `share` is its part of the picture's width. */
const icon = (share, ground = 'none') => `<svg viewBox="0 0 24 24">
  <defs>${gradient('sun', '#F9DFA5', '#EFB01E')}${gradient('tide', '#7DE2D4', '#21CAA1')}</defs>
  <rect width="24" height="24" fill="${ground}"/>
  <g transform="translate(12 12) scale(${(share * 24) / 20}) translate(-12 -12)">
    <path d="${mark.above}" fill="url(#sun)"/>
    <path d="${mark.below}" fill="url(#tide)"/>
  </g>
</svg>`;

const whiteMark = (share) => `<svg viewBox="0 0 24 24">
  <path d="${mark.above + mark.below}" fill="#FFFFFF" transform="translate(12 12) scale(${(share * 24) / 20}) translate(-12 -12)"/>
</svg>`;

const square = (name, size, svg) => ({ file: `${FOLDER}/${name}.png`, width: size, height: size, svg });
const sharpLogo = (name, color) => ({
  file: `${FOLDER}/${name}.png`,
  width: 236,
  height: 38,
  scale: 3,
  svg: logo(color),
});

export const brand = [
  sharpLogo('tidera-logo-primary-white', '#FFFFFF'),
  sharpLogo('tidera-logo-primary-black', '#000000'),
  square('app-icon', 1024, icon(0.62, '#13171B')),
  // Android shows the middle two thirds of these two, and cuts them to the phone's own shape.
  square('adaptive-icon', 1024, icon(0.42)),
  square('monochrome-icon', 1024, whiteMark(0.42)),
  square('notification-icon', 96, whiteMark(0.84)),
  square('splash', 768, icon(0.9)),
  square('favicon', 96, icon(1)),
];
