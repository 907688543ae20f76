/*
 * Draws in `footnoteStrong`, and keeps that style inside another text.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const FootnoteStrong = (props: TideraTextProps) => <ScaleText {...props} scale="footnoteStrong" />;
