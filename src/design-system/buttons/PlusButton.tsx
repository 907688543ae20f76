/*
 * An add glyph; callers may replace the spoken label, not the name.
 */
import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

export const PlusButton = (props: GlyphButtonProps) => (
  <GlyphButton accessibilityLabel="Add" {...props} name="add" />
);
