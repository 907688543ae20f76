import type { letTouchesPast as phone } from './letTouchesPast';

/** A browser gives a touch to what lies on top, whether or not it can be seen. */
export const letTouchesPast: typeof phone = (view: unknown) => {
  if (view instanceof HTMLElement && view.parentElement) view.parentElement.style.pointerEvents = 'none';
};
