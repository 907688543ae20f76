/*
 * Fixes the scale to `body`; all other props pass through.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Body = (props: TideraTextProps) => <ScaleText {...props} scale="body" />;
