/*
 * Draws in `subhead`; inside another text it takes that one's colour.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Subhead = (props: TideraTextProps) => <ScaleText {...props} scale="subhead" />;
