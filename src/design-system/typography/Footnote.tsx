/*
 * Draws in `footnote`; a `color` prop wins over one in `style`.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Footnote = (props: TideraTextProps) => <ScaleText {...props} scale="footnote" />;
