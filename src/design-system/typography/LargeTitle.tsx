/*
 * Draws in `largeTitle`; `maxFontSizeMultiplier` can set another limit to its growth.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const LargeTitle = (props: TideraTextProps) => <ScaleText {...props} scale="largeTitle" />;
