/*
 * Draws in `caption2`; a given `fontSize` scales its line height along.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Caption2 = (props: TideraTextProps) => <ScaleText {...props} scale="caption2" />;
