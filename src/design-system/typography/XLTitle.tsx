/*
 * Hands its props to ScaleText, then sets the scale xlTitle.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const XLTitle = (props: TideraTextProps) => <ScaleText {...props} scale="xlTitle" />;
