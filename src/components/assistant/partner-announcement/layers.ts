/*
 * Describes the announcement's motion as key points on one progress from 0 to 1, and turns a
 * layer's keys into an animated style. Up to 0.88 the layers come in one after another, and from
 * there to 0.94 they leave, while Grok's mark comes in at 0.9 and goes by 1. Points within a list
 * must ascend, since interpolate relies on it. A property without keys keeps its neutral value.
 */
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** A value at each of some points of the one progress that moves everything. */
type Keys = readonly (readonly [progress: number, value: number])[];

/**
 * The arrival animation ends here and waits for the member, so what the keys give at this point is
 * what stays on view.
 */
export const LOCKUP_EXIT_START = 0.88;
const LOCKUP_EXIT_END = 0.94;
const GROK_REVEAL_START = 0.9;
/**
 * Used for two neighbouring keys, so that the mark keeps its size between 0.78 and the exit.
 */
const FINAL_XAI_SCALE = 0.62;
/**
 * One mark goes this far right and the other as far left, which puts their centres 156 apart.
 */
const LOCKUP_OFFSET = 78;
/** The marks stand above the middle until they leave. */
const BRAND_SHIFT: Keys = [
  [LOCKUP_EXIT_START, -110],
  [0.955, 0],
];

interface Layer {
  opacity: Keys;
  y: Keys;
  x?: Keys;
  scale: Keys;
  rotation?: Keys;
  /** Moves along with the marks. */
  isBrand: boolean;
}

/**
 * The second point has to lie before the exit. For fade(0.58, 0.72) the opacity is 0.5 at 0.65, 1
 * from 0.72 to 0.88, and 0 from 0.94 on.
 */
const fade = (from: number, to: number): Keys => [
  [from, 0],
  [to, 1],
  [LOCKUP_EXIT_START, 1],
  [LOCKUP_EXIT_END, 0],
];
/**
 * With an offset of 78, x is 39 at 0.68, 78 from 0.78 to 0.88, and back to 0 at 0.94, so the marks
 * meet again in the middle as they fade.
 */
const slide = (offset: number): Keys => [
  [0.58, 0],
  [0.78, offset],
  [LOCKUP_EXIT_START, offset],
  [LOCKUP_EXIT_END, 0],
];
const leave = (scale: number): Keys => [
  [LOCKUP_EXIT_START, 1],
  [LOCKUP_EXIT_END, scale],
];

/** In the order in which they appear. */
export const LAYERS = {
  xai: {
    isBrand: true,
    opacity: fade(0, 0.06),
    y: [
      [0, 20],
      [0.18, 0],
    ],
    x: slide(LOCKUP_OFFSET),
    scale: [
      [0, 0.72],
      [0.22, 1.3],
      [0.58, 1.08],
      [0.78, FINAL_XAI_SCALE],
      [LOCKUP_EXIT_START, FINAL_XAI_SCALE],
      [LOCKUP_EXIT_END, 0.16],
    ],
  },
  tidera: {
    isBrand: true,
    opacity: fade(0.58, 0.72),
    y: [],
    x: slide(-LOCKUP_OFFSET),
    scale: [
      [0.58, 0.9],
      [0.78, 1],
      [LOCKUP_EXIT_START, 1],
      [LOCKUP_EXIT_END, 0.16],
    ],
  },
  title: {
    isBrand: true,
    opacity: fade(0.72, 0.84),
    y: [
      [0.72, 8],
      [0.84, 0],
    ],
    scale: leave(0.76),
  },
  text: {
    isBrand: true,
    opacity: fade(0.78, 0.84),
    y: [
      [0.78, 10],
      [0.84, 0],
      [LOCKUP_EXIT_START, 0],
      [LOCKUP_EXIT_END, -32],
    ],
    scale: leave(0.82),
  },
  buttons: {
    isBrand: false,
    opacity: fade(0.8, 0.84),
    y: [
      [0.8, 12],
      [0.84, 0],
      [LOCKUP_EXIT_START, 0],
      [LOCKUP_EXIT_END, -18],
    ],
    scale: [
      [0.8, 0.96],
      [0.84, 1],
      [LOCKUP_EXIT_START, 1],
      [LOCKUP_EXIT_END, 0.8],
    ],
  },
  grok: {
    isBrand: true,
    opacity: [
      [GROK_REVEAL_START, 0],
      [0.955, 1],
      [0.975, 1],
      [1, 0],
    ],
    y: [],
    scale: [
      [GROK_REVEAL_START, 0.82],
      [0.955, 1],
      [0.975, 1],
      [1, 0.12],
    ],
    rotation: [
      [GROK_REVEAL_START, -4],
      [0.955, 0],
    ],
  },
} satisfies Record<string, Layer>;

function valueAt(progress: number, keys: Keys | undefined, otherwise = 0): number {
  'worklet';
  // An empty list counts like a missing one. interpolate needs at least two points, so a list with
  // a single key would not do.
  if (!keys?.length) return otherwise;
  const points = keys.map(([point]) => point);
  const values = keys.map(([, value]) => value);
  // Clamping holds the first value before the first key and the last one after the last key,
  // instead of running on beyond them.
  return interpolate(progress, points, values, Extrapolation.CLAMP);
}

/** Moves one layer along with the rest. */
export function useLayerStyle(progress: SharedValue<number>, layer: Layer) {
  const { opacity, y, x, scale, rotation, isBrand } = layer;
  return useAnimatedStyle(() => {
    const now = progress.get();
    // -110 up to 0.88, -55 at 0.9175 and 0 from 0.955 on. The buttons take no part, as they are
    // placed from the bottom edge.
    const shift = isBrand ? valueAt(now, BRAND_SHIFT) : 0;
    // The translations come before the scale, so offsets are not scaled along with the layer.
    return {
      opacity: valueAt(now, opacity, 1),
      transform: [
        { translateY: shift + valueAt(now, y) },
        { translateX: valueAt(now, x) },
        { scale: valueAt(now, scale, 1) },
        { rotate: `${valueAt(now, rotation)}deg` },
      ],
    };
  });
}
