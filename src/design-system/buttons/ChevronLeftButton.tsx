/*
 * A left chevron, labelled "Previous" unless the caller says otherwise.
 */
import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

export const ChevronLeftButton = (props: GlyphButtonProps) => (
  <GlyphButton accessibilityLabel="Previous" {...props} name="chevron-left" />
);
