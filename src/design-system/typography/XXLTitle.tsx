/*
 * Gives ScaleText the scale xxlTitle last, so it wins.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const XXLTitle = (props: TideraTextProps) => <ScaleText {...props} scale="xxlTitle" />;
