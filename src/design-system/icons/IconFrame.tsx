import { Svg, type SvgProps } from 'react-native-svg';

/** The grid that icons are drawn on. A screen reader passes over them. */
export const IconFrame = (props: SvgProps) => (
  <Svg aria-hidden height={24} viewBox="0 0 24 24" width={24} {...props} />
);
