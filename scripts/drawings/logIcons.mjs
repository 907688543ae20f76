/**
 * The icons of logs. One bitmap serves both themes, so all colours are equally light: half way between a dark
 * disc and a light card, 3 to 1 against either.
 */
const ICONS = {
  heart: {
    color: '#F4506B',
    shape: 'M12 20C6 15.5 3 12.5 3 8.8A4.8 4.8 0 0 1 12 6.4A4.8 4.8 0 0 1 21 8.8C21 12.5 18 15.5 12 20Z',
  },
  plate: {
    color: '#D3721F',
    shape: 'M15.5 6.5A5.5 5.5 0 1 1 15.5 17.5A5.5 5.5 0 1 1 15.5 6.5Z',
    lines: 'M3 4V7.25A1.9 1.9 0 0 0 6.8 7.25V4M4.9 9.2V20',
  },
  pencil_icon: {
    color: '#7E8D9E',
    shape: 'M4 20L4.9 15.7L15.6 5A2.4 2.4 0 0 1 19 8.4L8.3 19.1Z',
    lines: 'M13 7.6L16.4 11',
  },
  sleep_icon: { color: '#917AEF', shape: 'M20 14.2A8.5 8.5 0 1 1 9.8 4A6.8 6.8 0 0 0 20 14.2Z' },
  water: {
    color: '#0094D5',
    shape: 'M12 3C15.5 7 18.5 10.4 18.5 14.5A6.5 6.5 0 0 1 5.5 14.5C5.5 10.4 8.5 7 12 3Z',
  },
  mindful: {
    color: '#009C9C',
    shape:
      'M12 20C8 17 8 10 12 5C16 10 16 17 12 20ZM12 20C7 20 3 17 3 11C5.5 11 7.5 11.9 9 13.25C9 16 10 18.5 12 20ZM12 20C17 20 21 17 21 11C18.5 11 16.5 11.9 15 13.25C15 16 14 18.5 12 20Z',
  },
  lifestyle: {
    color: '#309F54',
    shape: 'M20 4C11 3.5 5 7.5 5 13.2C5 16.6 7.4 19 10.8 19C16.8 19 20.4 13 20 4Z',
    lines: 'M4 21L13.5 10.5',
  },
  reproductive_flower: {
    color: '#DC60A2',
    shape:
      'M9.59 9.08A3.3 3.3 0 1 1 14.41 9.08A3.3 3.3 0 1 1 15.9 13.67A3.3 3.3 0 1 1 12 16.5A3.3 3.3 0 1 1 8.1 13.67A3.3 3.3 0 1 1 9.59 9.08Z',
    lines: 'M12 12.39V12.41',
  },
};

/**
 * Turns an entry of ICONS into one drawing to render, with its key as the file name: `pencil_icon`
 * becomes `src/images/pencil_icon.png`, so a renamed key moves the picture. The view box of 24
 * fills a width of 48, so one unit of a path is 2 wide and the stroke of 2 is 4. Both paths
 * inherit stroke and `fill="none"` from the root. The first overrides the fill with a faint tint
 * of the same colour, while `lines` stays open strokes, which is why a detail such as the handle
 * of the fork belongs there and not in `shape`.
 */
export const logIcons = Object.entries(ICONS).map(([name, { color, shape, lines = '' }]) => ({
  file: `src/images/${name}.png`,
  width: 48,
  height: 48,
  scale: 3,
  svg: `<svg viewBox="0 0 24 24" fill="none" stroke="${color}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">
    <path d="${shape}" fill="${color}" fill-opacity="0.22"/>
    <path d="${lines}"/>
  </svg>`,
}));
