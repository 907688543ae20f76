/*
 * Sets `callout` after the props, so no caller can replace it.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Callout = (props: TideraTextProps) => <ScaleText {...props} scale="callout" />;
