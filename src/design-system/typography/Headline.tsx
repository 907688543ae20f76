/*
 * Draws in `headline`; with an `onPress` it is announced as a link.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Headline = (props: TideraTextProps) => <ScaleText {...props} scale="headline" />;
