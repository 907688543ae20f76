/*
 * Renders a ScaleText whose scale is title2 for any props.
 */
import { ScaleText, type TideraTextProps } from './ScaleText';

export const Title2 = (props: TideraTextProps) => <ScaleText {...props} scale="title2" />;
