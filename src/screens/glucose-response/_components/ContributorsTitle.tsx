/*
 * Draws a heading on one line that shrinks to 70% at the least to fit, and gives way to an icon
 * beside it.
 */
import { Headline } from '@/design-system/typography/Headline';

export const ContributorsTitle = ({ children }: { children: string }) => (
  <Headline
    accessibilityRole="header"
    adjustsFontSizeToFit
    allowFontScaling={false}
    color="primary"
    minimumFontScale={0.7}
    numberOfLines={1}
    style={{ flexShrink: 1 }}>
    {children}
  </Headline>
);
