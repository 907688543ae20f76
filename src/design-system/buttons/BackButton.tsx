/*
 * A back arrow whose label callers may replace, but not its glyph.
 */
import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

export const BackButton = (props: GlyphButtonProps) => (
  <GlyphButton accessibilityLabel="Back" {...props} name="arrow-back" />
);
