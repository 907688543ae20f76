/*
 * Lists, as plain data, which text lies on which ground in a theme and how much contrast it needs.
 * The colours come from the theme and from the functions that choose button and lab colours, so a
 * change there shows up without an edit here. The gallery draws the list and the test measures it,
 * both through `getContrast`.
 */
import { type ButtonType, getButtonColors } from '@/design-system/buttons/buttonColors';
import { getMiniButtonColors, type MiniButtonType } from '@/design-system/buttons/miniButtonColors';
import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import type { Theme } from '@/design-system/theme/Theme';

export interface TextUse {
  /**
   * Unique within a theme: the gallery uses it as a key, and the test finds its known exceptions
   * by it.
   */
  name: string;
  text: string;
  /** What lies under the text, the lowest first. */
  layers: string[];
  /** 4.5 for texts; 3 for large ones and for glyphs. */
  needed: number;
}

const TEXT = 4.5;
const LARGE_TEXT = 3;

/**
 * The type rejects a name that is no `ButtonType` but does not notice one left out, so a new type
 * has to be added by hand. The same goes for `MINI_BUTTONS`.
 */
const BUTTONS: ButtonType[] = ['filled', 'tinted', 'grey', 'negative', 'white'];
const MINI_BUTTONS: MiniButtonType[] = [
  'high',
  'medium',
  'active',
  'inactive',
  'low',
  'elevatedLow',
  'lowest',
];
/**
 * `as const` keeps the literal numbers, so TypeScript can check `scoreText1` to `scoreText10` as
 * keys of the colours.
 */
const SCORES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** Every text colour on every ground that it is used on, at rest. Who brings a new pair adds it. */
export function getTextUses(theme: Theme): TextUse[] {
  const { colors, dangerouslyUsePaletteColors: palette, dark } = theme;
  const { background, text } = colors;
  const screen = background.primary;
  // Glass is listed with the screen under it, because `getContrast` starts from black: a
  // translucent colour at the bottom of a list would be measured on black.
  const grounds = {
    'a screen': [screen],
    'a glass card': [screen, background.glass],
    'a solid card': [dark ? background.tertiary : background.secondary],
    'a sheet': [background.secondary],
  };
  // Pairs each entry of `colors.text` with each of the four grounds, so a colour added there is
  // measured four times. It has to be in a form that `getContrast` can parse, or that throws.
  const texts = Object.entries(grounds).flatMap(([ground, layers]) =>
    Object.entries(text).map(([name, color]) => ({
      name: `${name} text on ${ground}`,
      text: color,
      layers,
      needed: TEXT,
    })),
  );
  const buttons = BUTTONS.map((type) => {
    const { backgroundColor, textColor } = getButtonColors(theme, type, {}, false);
    return { name: `${type} button`, text: textColor, layers: [screen, backgroundColor], needed: TEXT };
  });
  const miniButtons = MINI_BUTTONS.map((type) => {
    const { backgroundColor, textColor } = getMiniButtonColors(theme, type).default;
    return { name: `small ${type} button`, text: textColor, layers: [screen, backgroundColor], needed: TEXT };
  });
  // A score is measured on its own fill alone: for 3, `scoreText3` on `scoreFill3`.
  const scores = SCORES.map((score) => ({
    name: `score ${score}`,
    text: colors[`scoreText${score}`],
    layers: [colors[`scoreFill${score}`]],
    needed: TEXT,
  }));

  const card = [screen, background.glass];
  const { inRange, noRange, outOfRange } = getLabStatusColors(theme);
  // The fill lies on a glass card, which lies on the screen, so three layers are blended.
  // `noRange` is listed for the charts below but not here.
  const labResults = Object.entries({ inRange, outOfRange }).flatMap(([name, status]) => [
    { name: `lab badge, ${name}`, text: status.text, layers: [...card, status.fill], needed: TEXT },
    { name: `lab count, ${name}`, text: status.textStrong, layers: [...card, status.fillSoft], needed: TEXT },
  ]);
  const labCharts = Object.entries({ inRange, noRange, outOfRange }).map(([name, status]) => ({
    name: `lab chart, ${name}`,
    text: status.chartLabelText,
    layers: [status.chartLabelFill],
    needed: TEXT,
  }));

  const toast = [dark ? palette.gray[400] : background.secondary];
  const errorToast = [background.negative];
  // The title of an error toast changes colour with the theme, while its second line uses the
  // secondary text in both.
  const toasts = [
    { name: 'toast, title', text: text.primary, layers: toast, needed: TEXT },
    { name: 'toast, second line', text: text.secondary, layers: toast, needed: TEXT },
    {
      name: 'error toast, title',
      text: dark ? text.primary : text.negative,
      layers: errorToast,
      needed: TEXT,
    },
    { name: 'error toast, second line', text: text.secondary, layers: errorToast, needed: TEXT },
  ];
  // The order matters to the test, which compares names in sequence: its known small button comes
  // before the error toasts because `miniButtons` precedes `toasts`.
  return [
    ...texts,
    ...buttons,
    ...miniButtons,
    ...toasts,
    ...scores,
    ...labResults,
    ...labCharts,
    { name: 'tag', text: colors.white, layers: [palette.purple[100]], needed: TEXT },
    {
      name: 'glyph on the round close button',
      text: text.primary,
      layers: [screen, colors.overlay],
      needed: LARGE_TEXT,
    },
    {
      name: 'glyph on the inverted camera button',
      text: background.primary,
      layers: [text.primary],
      needed: LARGE_TEXT,
    },
  ];
}
