import { writeFileSync } from 'node:fs';

const WIDTH = 640;
const HEIGHT = 480;
const BAR = 4;
const BLACK = 20;
const WHITE = 235;

/** The digits of the right half. In the left one black and white change places. */
const DIGITS = '1110010 1100110 1101100 1000010 1011100 1001110 1010000 1000100 1001000 1110100'.split(' ');
const turned = (bars) => bars.replace(/./g, (bar) => 1 - bar);

/** The bars of a product code of 12 digits. On a package it is a code of 13 that begins with 0. */
function barsOf(code) {
  const half = (digits) => Array.from(digits, (digit) => DIGITS[digit]);
  const left = half(code.slice(0, 6)).map(turned);
  return ['101', ...left, '01010', ...half(code.slice(6)), '101'].join('');
}

/** Writes what a camera sees that is held over a barcode, as Chromium's fake camera plays it. */
export function writeBarcodeVideo(file, code) {
  const bars = barsOf(code);
  const start = (WIDTH - bars.length * BAR) / 2;
  const line = Buffer.from(
    Array.from({ length: WIDTH }, (_, x) => (bars[Math.floor((x - start) / BAR)] === '1' ? BLACK : WHITE)),
  );
  const blank = Buffer.alloc(WIDTH * 80, WHITE);
  const picture = Buffer.concat([blank, ...Array.from({ length: HEIGHT - 160 }, () => line), blank]);
  const withoutColour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const frame = Buffer.concat([Buffer.from('FRAME\n'), picture, withoutColour]);
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420\n`);
  writeFileSync(file, Buffer.concat([header, frame, frame]));
}
