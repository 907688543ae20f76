import type * as phone from './svgTransform';

/** A browser takes the transform as a text. */
export const svgTransform: typeof phone.svgTransform = (stretch, x) => {
  'worklet';
  return { transform: `matrix(${stretch}, 0, 0, 1, ${x}, 0)` };
};
