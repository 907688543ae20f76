/*
 * Sets title3 after the spread, so no prop replaces it.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Title3 = (props: TideraTextProps) => <ScaleText {...props} scale="title3" />;
