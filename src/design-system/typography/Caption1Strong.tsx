/*
 * Draws in `caption1Strong`; a `fontWeight` prop still wins over it.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Caption1Strong = (props: TideraTextProps) => <ScaleText {...props} scale="caption1Strong" />;
