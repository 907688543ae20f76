/**
 * A drawing on a grid of 24 by 24 with 2 free on each side. All are made of the same three things, so that
 * they look like one family and stand beside the Material glyphs.
 */
export interface Drawing {
  /** Discs: centre and radius. */
  discs?: readonly (readonly [x: number, y: number, radius: number])[];
  /** Filled shapes. They are drawn half a unit larger on all sides, which rounds their corners. */
  solid?: string;
  /** Lines, 2 wide with round ends. */
  line?: string;
}

const HEART = 'M12 20C6 15.5 3 12.5 3 8.8A4.8 4.8 0 0 1 12 6.4A4.8 4.8 0 0 1 21 8.8C21 12.5 18 15.5 12 20Z';

export const drawings = {
  /** Like the Material sun, it reaches into the free space. */
  sun: {
    discs: [[12, 11.5, 6]],
    line: 'M20.5 11.5L21.75 11.5M18.01 17.51L18.89 18.39M12 20L12 21.25M5.99 17.51L5.11 18.39M3.5 11.5L2.25 11.5M5.99 5.49L5.11 4.61M12 3L12 1.75M18.01 5.49L18.89 4.61',
  },
  lineChart: {
    discs: [
      [4.25, 17.75, 2.25],
      [9.5, 10.5, 2.25],
      [14, 14.25, 2.25],
      [19.75, 6.25, 2.25],
    ],
    line: 'M4.25 17.75L9.5 10.5L14 14.25L19.75 6.25',
  },
  threeDots: {
    discs: [
      [6, 12, 2],
      [12, 12, 2],
      [18, 12, 2],
    ],
  },
  openBook: {
    line: 'M12 6.5C9.5 4.8 6.5 4.5 3 5V18.5C6.5 18 9.5 18.3 12 20C14.5 18.3 17.5 18 21 18.5V5C17.5 4.5 14.5 4.8 12 6.5V20',
    solid:
      'M15.2 8.9L17.8 8.5V8.7L15.2 9.1ZM15.2 11.9L17.8 11.5V11.7L15.2 12.1ZM15.2 14.9L17.8 14.5V14.7L15.2 15.1Z',
  },
  moon: { solid: 'M10.2 3.4A9 9 0 1 0 20.6 13.8A7.2 7.2 0 0 1 10.2 3.4Z' },
  sunrise: {
    solid: 'M6.5 15.5A5.5 5.5 0 0 1 17.5 15.5Z',
    line: 'M12 5.5V4.5M5.3 8.3L4.6 7.6M18.7 8.3L19.4 7.6M3 20H21',
  },
  steepPeak: { line: 'M3 18H7.6L12 5.5L16.4 18H21' },
  pageWithTick: {
    solid:
      'M6 2.5H14.2A1.5 1.5 0 0 1 15.26 2.94L19.06 6.74A1.5 1.5 0 0 1 19.5 7.8V20A1.5 1.5 0 0 1 18 21.5H6A1.5 1.5 0 0 1 4.5 20V4A1.5 1.5 0 0 1 6 2.5ZM9.56 11.94A1.5 1.5 0 0 0 7.44 14.06L9.94 16.56A1.5 1.5 0 0 0 12.11 16.5L16.61 11.5A1.5 1.5 0 0 0 14.39 9.5L10.94 13.32Z',
  },
  pencil: {
    solid:
      'M3.9 16.8L14.2 6.5L17.5 9.8L7.2 20.1H3.9ZM16.3 4.4L17.1 3.6A1 1 0 0 1 18.5 3.6L20.4 5.5A1 1 0 0 1 20.4 6.9L19.6 7.7Z',
  },
  bulb: { solid: 'M12 5A4.9 4.9 0 0 0 9.4 14V15H14.6V14A4.9 4.9 0 0 0 12 5Z', line: 'M10.6 18.2H13.4' },
  leaf: {
    solid:
      'M6.8 12.9C6.8 8.4 11 5.3 17.8 5.8C18.2 12.6 15.8 17 10.8 17C10.3 17 9.83 16.92 9.4 16.77L13.95 11.89A1.3 1.3 0 0 0 12.05 10.11L7.38 15.13C7.01 14.49 6.8 13.73 6.8 12.9Z',
  },
  heart: { line: HEART },
  filledHeart: { line: HEART, solid: HEART },
  smallHeart: {
    solid:
      'M12 17.2C8.2 14.4 6.4 12.4 6.4 10A2.9 2.9 0 0 1 12 8.7A2.9 2.9 0 0 1 17.6 10C17.6 12.4 15.8 14.4 12 17.2Z',
  },
  picture: {
    discs: [[8.5, 9, 1.8]],
    solid: 'M6.5 16.5L10.5 12.5L12.5 14.2L15 11L18 16.5Z',
    line: 'M4 4H20A1 1 0 0 1 21 5V19A1 1 0 0 1 20 20H4A1 1 0 0 1 3 19V5A1 1 0 0 1 4 4Z',
  },
  leavingArrow: {
    line: 'M11 5H5A1 1 0 0 0 4 6V19A1 1 0 0 0 5 20H18A1 1 0 0 0 19 19V13M11 13L20 4M15 4H20V9',
  },
  twoSparkles: {
    solid:
      'M14.5 5Q16.2 11.8 23 13.5Q16.2 15.2 14.5 22Q12.8 15.2 6 13.5Q12.8 11.8 14.5 5ZM5 1.2Q5.76 4.24 8.8 5Q5.76 5.76 5 8.8Q4.24 5.76 1.2 5Q4.24 4.24 5 1.2Z',
  },
  twoPeopleAndPlus: {
    discs: [
      [6.75, 10.25, 3.25],
      [17.25, 10.25, 3.25],
    ],
    solid: 'M2.5 20.5V20A4.25 4.25 0 0 1 11 20V20.5ZM13 20.5V20A4.25 4.25 0 0 1 21.5 20V20.5Z',
    line: 'M12 3V7M10 5H14',
  },
} satisfies Record<string, Drawing>;
