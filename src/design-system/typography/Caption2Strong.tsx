/*
 * Draws in `caption2Strong`, with colour and growth settled by `ScaleText`.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Caption2Strong = (props: TideraTextProps) => <ScaleText {...props} scale="caption2Strong" />;
