import { ScaleText, type TideraTextProps } from './ScaleText';

/** The base text, and within another text a span of it, such as a link. */
export const TideraText = (props: TideraTextProps) => <ScaleText {...props} scale="tideraText" />;
