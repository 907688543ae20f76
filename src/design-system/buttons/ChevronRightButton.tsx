/*
 * A right chevron, labelled "Next" unless the caller says otherwise.
 */
import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

export const ChevronRightButton = (props: GlyphButtonProps) => (
  <GlyphButton accessibilityLabel="Next" {...props} name="chevron-right" />
);
