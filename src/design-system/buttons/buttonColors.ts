/*
 * Works out what a button is painted with from the theme, a type, the caller's overrides and
 * whether it is disabled. getLook holds the look of each type, and getButtonColors lays the
 * overrides on it. A disabled look is either a number, which leaves the colours and adds
 * disabledOpacity, or a set of colours laid over the usual ones.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import type { Theme } from '@/design-system/theme/Theme';

export interface ButtonColors {
  backgroundColor?: string;
  textColor?: string;
}

interface ButtonLook {
  default: Required<ButtonColors>;
  /** An opacity for the whole button, or colours of its own. */
  disabled: number | ButtonColors;
}

export interface ButtonConfig {
  default?: ButtonColors;
  disabled?: number | ButtonColors;
}

export type ButtonType = 'filled' | 'tinted' | 'grey' | 'negative' | 'white';

/**
 * The switch has no default, so a new ButtonType without a case fails the type check.
 */
function getLook({ colors, dark }: Theme, type: ButtonType): ButtonLook {
  const { background, buttons, overlay, text, white } = colors;
  const { filled, tinted } = buttons;
  switch (type) {
    case 'filled':
      return {
        default: { backgroundColor: filled.background, textColor: filled.text },
        disabled: DevicePlatform.isAndroid ? 0.5 : 0.2,
      };
    case 'tinted':
      return {
        default: { backgroundColor: tinted.background, textColor: tinted.text },
        disabled: { backgroundColor: tinted.background, textColor: tinted.text + HexOpacity.percent20 },
      };
    case 'grey':
      return { default: { backgroundColor: overlay, textColor: text.secondary }, disabled: 0.3 };
    case 'negative':
      return {
        default: { backgroundColor: background.negative + HexOpacity.percent20, textColor: text.negative },
        disabled: 0.2,
      };
    case 'white':
      return {
        default: {
          backgroundColor: white + HexOpacity.percent90,
          // The light theme's ground would be white on white.
          textColor: dark ? background.primary : text.primary,
        },
        disabled: 0.2,
      };
  }
}

/** What a button is drawn in, after its type, its own colours and whether it can be pressed. */
export function getButtonColors(theme: Theme, type: ButtonType, config: ButtonConfig, isDisabled: boolean) {
  const look = getLook(theme, type);
  const own = config.disabled;
  // Two sets of colours merge, so tinted with only a disabled textColor of its own keeps the
  // tinted ground. Otherwise the caller's value replaces the type's as a whole, and ?? lets an
  // opacity of 0 through.
  const disabled =
    typeof look.disabled === 'object' && typeof own === 'object'
      ? { ...look.disabled, ...own }
      : (own ?? look.disabled);
  // Overriding one colour leaves the other as the type has it.
  const usual = { ...look.default, ...config.default };
  if (!isDisabled) return usual;
  if (typeof disabled === 'number') return { ...usual, disabledOpacity: disabled };
  return disabled.backgroundColor ? { ...usual, ...disabled } : usual;
}
