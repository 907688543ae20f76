/*
 * Gives the title component and the paddings for a size, depending on which icons stand beside the
 * title. Each size has a row of five numbers per layout; getButtonSize picks the row and turns its
 * numbers into styles.
 */
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Headline } from '@/design-system/typography/Headline';

type Paddings = readonly [
  left: number,
  right: number,
  vertical: number,
  titleLeft: number,
  titleRight: number,
];

const size = (Title: typeof Headline, none: Paddings, left: Paddings, right: Paddings) => ({
  Title,
  none,
  left,
  right,
});

/** Paddings without an icon, with one on the left, and with one on the right. */
const SIZES = {
  large: size(Headline, [32, 32, 17, 0, 0], [16, 32, 16, 8, 0], [32, 16, 16, 0, 8]),
  medium: size(Headline, [24, 24, 11, 0, 0], [16, 24, 10, 4, 0], [24, 16, 10, 0, 4]),
  'medium-compact': size(Headline, [16, 16, 8, 0, 0], [12, 16, 7, 4, 0], [16, 12, 7, 0, 4]),
  small: size(FootnoteStrong, [16, 16, 7, 0, 0], [8, 16, 4, 4, 0], [16, 8, 4, 0, 4]),
  tiny: size(FootnoteStrong, [8, 8, 4, 0, 0], [8, 8, 2, 4, 0], [8, 8, 2, 0, 4]),
};

export type ButtonSize = keyof typeof SIZES;

interface Content {
  hasTitle: boolean;
  hasLeftIcon: boolean;
  hasRightIcon: boolean;
}

export function getButtonSize(name: ButtonSize, { hasTitle, hasLeftIcon, hasRightIcon }: Content) {
  const { Title, ...rows } = SIZES[name];
  // The right icon is asked about first, so a button with both takes the right row. For large with
  // a left icon this gives 16 left, 32 right, 16 vertical and 8 on the title's left.
  const [paddingLeft, paddingRight, paddingVertical, titleLeft, titleRight] =
    rows[hasRightIcon ? 'right' : hasLeftIcon ? 'left' : 'none'];
  // Large with only a left icon gets the smaller of 16 and 32 on both sides, and no title style is
  // returned.
  if (!hasTitle) {
    // A glyph alone stands in the middle.
    return { Title, container: { paddingHorizontal: Math.min(paddingLeft, paddingRight), paddingVertical } };
  }
  return {
    Title,
    container: { paddingLeft, paddingRight, paddingVertical },
    title: { paddingLeft: titleLeft, paddingRight: titleRight },
  };
}
