/*
 * Measures the text uses of both themes once, as the module loads, and checks them against two
 * limits: what each use needs, and a floor that holds for the known exceptions too.
 */
import { ThemeDark } from '@/design-system/theme/ThemeDark';
import { ThemeLight } from '@/design-system/theme/ThemeLight';

import { getContrast } from './getContrast';
import { getTextUses } from './getTextUses';

const LEAST_SEEN = 1.4;
/** Their colours are settled. Nothing may join them. */
const KNOWN = ['dark: small high button', 'dark: error toast, title', 'dark: error toast, second line'];

const themes = { dark: ThemeDark, light: ThemeLight };
const uses = Object.entries(themes).flatMap(([scheme, theme]) =>
  getTextUses(theme).map(({ layers, name, needed, text }) => ({
    name: `${scheme}: ${name}`,
    needed,
    contrast: getContrast(text, layers),
  })),
);
/**
 * Keeps the order of `uses`, dark before light.
 */
const under = (limit: (needed: number) => number) =>
  uses.filter(({ contrast, needed }) => contrast < limit(needed)).map(({ name }) => name);

test('contrast is that of the colours as they are seen, layer on layer', () => {
  expect(getContrast('#000000', ['#FFFFFF'])).toBeCloseTo(21);
  expect(getContrast('#FFFFFF80', ['#000000'])).toBeCloseTo(getContrast('#808080', ['#000000']));
  // Half black over white gives 127.5 per channel, a luminance of about 0.214, and 1.05 / 0.264 is
  // about 3.98. The transparent layer changes nothing.
  expect(getContrast('#FFFFFF', ['#FFFFFF', 'rgba(0, 0, 0, 0.5)', 'transparent'])).toBeCloseTo(3.98, 1);
});

test('no text is harder to read than those that are known to be', () => {
  // `toEqual` compares both ways and in order, so a known use that becomes readable has to leave
  // `KNOWN`.
  expect(under((needed) => needed)).toEqual(KNOWN);
});

test('every text can be seen', () => {
  expect(under(() => LEAST_SEEN)).toEqual([]);
});
