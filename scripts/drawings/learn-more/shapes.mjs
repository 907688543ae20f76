const round = (value) => Number(value.toFixed(1));

export const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

export const disc = (x, y, radius, fill) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const line = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** Colours from top to bottom, for a shape's fill: `url(#name)`. */
export const fade = (name, ...colors) => {
  const stops = colors.map((color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`);
  return `<linearGradient id="${name}" x2="0" y2="1">${stops.join('')}</linearGradient>`;
};

/** Light that fades outwards, for a disc's fill. */
export const glow = (name, color, strength = 0.75) =>
  `<radialGradient id="${name}"><stop stop-color="${color}" stop-opacity="${strength}"/>` +
  `<stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;

/** A limb, or a whole body, through joints: 'x y radius, x y radius, …'. */
export const limb = (joints) =>
  joints
    .split(', ')
    .map((joint) => joint.split(' ').map(Number))
    .reduce((outline, [x2, y2, r2], index, all) => {
      if (index === 0) return outline;
      const [x1, y1, r1] = all[index - 1];
      const angle = Math.atan2(y2 - y1, x2 - x1);
      const lean = Math.acos(Math.max(-1, Math.min(1, (r1 - r2) / Math.hypot(x2 - x1, y2 - y1))));
      const on = (x, y, radius, side) =>
        `${round(x + radius * Math.cos(angle + side * lean))} ${round(y + radius * Math.sin(angle + side * lean))}`;
      return (
        outline +
        `M${on(x1, y1, r1, 1)}A${r1} ${r1} 0 1 1 ${on(x1, y1, r1, -1)}` +
        `L${on(x2, y2, r2, -1)}A${r2} ${r2} 0 1 1 ${on(x2, y2, r2, 1)}Z`
      );
    }, '');

/** An upright picture: what happens is in its upper third, and its middle is quiet, for a text stands there. */
export const scene = (definitions, ...shapes) => ({
  width: 900,
  height: 1950,
  svg: `<svg viewBox="0 0 900 1950"><defs>${definitions.join('')}</defs>${shapes.flat().join('')}</svg>`,
});
