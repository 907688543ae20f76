import type { Insets } from 'react-native';

/** A finger hits this at the first try. */
export const SMALLEST_TOUCH_AREA = 44;

/** How far beyond its edges a control of that size answers on each side. */
export function addToTouchArea(
  { width, height }: { width: number; height: number },
  wanted?: number | Insets,
) {
  const own =
    typeof wanted === 'number' ? { top: wanted, bottom: wanted, left: wanted, right: wanted } : wanted;
  const across = Math.max(0, (SMALLEST_TOUCH_AREA - width) / 2);
  const upright = Math.max(0, (SMALLEST_TOUCH_AREA - height) / 2);
  return {
    top: Math.max(upright, own?.top ?? 0),
    bottom: Math.max(upright, own?.bottom ?? 0),
    left: Math.max(across, own?.left ?? 0),
    right: Math.max(across, own?.right ?? 0),
  };
}
