/*
 * Binds `ScaleText` to `eyebrow`, whatever scale the props might carry.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Eyebrow = (props: TideraTextProps) => <ScaleText {...props} scale="eyebrow" />;
