import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

/** Opens an explanation. */
export const InfoButton = (props: GlyphButtonProps) => (
  <GlyphButton accessibilityLabel="More information" {...props} name="info-outline" />
);
