import type * as phone from './announce';

/** Who reads on to the end of the page shall not meet it again. */
const STAYS_MS = 10_000;

let region: HTMLElement | undefined;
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
  region.textContent = text;
  clearTimeout(leaving);
  leaving = setTimeout(() => region?.replaceChildren(), STAYS_MS);
};
