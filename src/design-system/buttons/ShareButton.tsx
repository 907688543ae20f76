/*
 * A share glyph; callers may replace the spoken label, not the name.
 */
import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

export const ShareButton = (props: GlyphButtonProps) => (
  <GlyphButton accessibilityLabel="Share" {...props} name="ios-share" />
);
