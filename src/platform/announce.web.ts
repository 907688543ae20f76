import type * as phone from './announce';

/** Who reads on to the end of the page shall not meet it again. */
const STAYS_MS = 10_000;

/** A screen reader tells only of changes in a region that it knows already. */
const KNOWN_AFTER_MS = 100;

let region: HTMLElement | undefined;
let coming: ReturnType<typeof setTimeout> | undefined;
let leaving: ReturnType<typeof setTimeout> | undefined;

export const announce: typeof phone.announce = (text) => {
  if (!region) {
    region = document.createElement('div');
    region.role = 'status';
    Object.assign(region.style, {
      clipPath: 'inset(50%)',
      height: '1px',
      position: 'absolute',
      width: '1px',
    });
    document.body.append(region);
  }
  clearTimeout(coming);
  coming = setTimeout(() => region?.replaceChildren(text), KNOWN_AFTER_MS);
  clearTimeout(leaving);
  leaving = setTimeout(() => region?.replaceChildren(), STAYS_MS);
};
