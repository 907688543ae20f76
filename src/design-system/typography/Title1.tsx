/*
 * Fixes the scale to title1, whatever the props hold.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Title1 = (props: TideraTextProps) => <ScaleText {...props} scale="title1" />;
