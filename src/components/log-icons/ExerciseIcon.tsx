import { LogGlyph, type LogGlyphProps } from './LogGlyph';

/** An exercise's own glyph, else a dumbbell. */
export const ExerciseIcon = (props: LogGlyphProps) => <LogGlyph usualName="fitness-center" {...props} />;
