import { Path } from 'react-native-svg';

import { IconFrame } from '@/design-system/icons/IconFrame';
import { GROK_PATHS, GROK_VIEW_BOX } from '@/images/assistantLogos';

/** A ring that a stroke cuts in two. */
export const GrokLogo = ({ color }: { color: string }) => (
  <IconFrame height={14} viewBox={GROK_VIEW_BOX} width={14}>
    {GROK_PATHS.map((path) => (
      <Path d={path} fill={color} key={path} />
    ))}
  </IconFrame>
);
