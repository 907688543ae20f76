import { LogGlyph, type LogGlyphProps } from './LogGlyph';

/** A meal's own glyph, else knife and fork. */
export const FoodIcon = (props: LogGlyphProps) => <LogGlyph usualName="local-dining" {...props} />;
