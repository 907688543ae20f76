/*
 * A help glyph, labelled "Help" unless the caller says otherwise.
 */
import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

export const HelpButton = (props: GlyphButtonProps) => (
  <GlyphButton accessibilityLabel="Help" {...props} name="help-outline" />
);
