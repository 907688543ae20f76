/*
 * Leaves all but the choice of `caption1` to `ScaleText`.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Caption1 = (props: TideraTextProps) => <ScaleText {...props} scale="caption1" />;
