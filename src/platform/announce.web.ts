import type * as phone from './announce';

let region: HTMLElement | undefined;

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
};
