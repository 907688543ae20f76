/*
 * Points right unless the caller's props, which come last, name another glyph.
 */
import { TideraIcon, type TideraIconProps } from './TideraIcon';

export const ChevronIcon = (props: Partial<TideraIconProps>) => (
  <TideraIcon name="chevron-right" {...props} />
);
