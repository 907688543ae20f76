/*
 * Holds the colours of the small button for each type in three states and lays a caller's own over
 * them. getLooks builds the table from a theme, with some entries branching on dark, and
 * getMiniButtonColors picks one type and merges it state by state. MiniButton then uses the
 * default or disabled pair at rest and the touched pair while held.
 */
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { oncePerTheme } from '@/design-system/theme/oncePerTheme';
import { palette } from '@/design-system/theme/palette';
import type { Theme } from '@/design-system/theme/Theme';

import type { ButtonColors } from './buttonColors';

type State = 'default' | 'touched' | 'disabled';
type Look = Record<State, Required<ButtonColors>>;

/**
 * Both levels are optional: a config may name a single state, and in it a single colour.
 */
export type MiniButtonConfig = Partial<Record<State, ButtonColors>>;

/**
 * Comes from the table's keys, which satisfies keeps as literals while still checking that each
 * look has all three states; annotating the table as a Record of string would lose the names.
 */
export type MiniButtonType = keyof ReturnType<typeof getLooks>;

const pair = (backgroundColor: string, textColor: string) => ({ backgroundColor, textColor });

const getLooks = oncePerTheme(({ colors, dark }) => {
  const { background, buttons, text, transparent, white } = colors;
  const bright = palette.green[100];
  const touched = dark ? bright : text.interactive;
  // Shared by high, active and low. elevatedLow has its own pair and differs from low only here
  // and only in the dark theme, where low goes to gray 700 and elevatedLow stays on
  // background.tertiary.
  const disabled = pair(dark ? palette.gray[700] : background.tertiary, text.tertiary);
  const highText = dark ? text.primary : buttons.filled.text;
  const dim = white + HexOpacity.percent40;
  return {
    high: {
      default: pair(dark ? text.interactive : buttons.filled.background, highText),
      touched: pair(touched, highText),
      disabled,
    },
    medium: {
      default: pair(transparent, text.interactive),
      touched: pair(text.interactive + HexOpacity.percent20, bright),
      disabled: pair(transparent, text.tertiary),
    },
    active: {
      default: dark
        ? pair(background.tertiary, white + HexOpacity.percent85)
        : pair(buttons.tinted.background, buttons.tinted.text),
      touched: pair(background.tertiary, dark ? dim : text.interactive),
      disabled,
    },
    inactive: {
      default: pair(transparent, dark ? white + HexOpacity.percent60 : text.secondary),
      touched: dark ? pair(background.tertiary, dim) : pair(background.secondary, text.primary),
      disabled: pair(transparent, text.tertiary),
    },
    low: {
      default: pair(background.tertiary, text.interactive),
      touched: pair(background.tertiary, touched),
      disabled,
    },
    elevatedLow: {
      default: pair(background.tertiary, text.interactive),
      touched: pair(background.tertiary, touched),
      disabled: pair(background.tertiary, text.tertiary),
    },
    lowest: {
      default: pair(transparent, text.interactive),
      touched: pair(background.tertiary, touched),
      disabled: pair(transparent, text.tertiary),
    },
  } satisfies Record<string, Look>;
});

/** The colours of each state of a small button, its own ones laid over the type's. */
export function getMiniButtonColors(theme: Theme, type: MiniButtonType, own: MiniButtonConfig = {}): Look {
  const look = getLooks(theme)[type];
  // An own touched textColor on low keeps background.tertiary under it and leaves the other two
  // states alone. The merge makes new objects, so the table from getLooks is not changed.
  return {
    default: { ...look.default, ...own.default },
    touched: { ...look.touched, ...own.touched },
    disabled: { ...look.disabled, ...own.disabled },
  };
}
