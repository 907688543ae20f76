import { Headline } from '@/design-system/typography/Headline';

export const ContributorsTitle = ({ children }: { children: string }) => (
  <Headline accessibilityRole="header" allowFontScaling={false} color="primary" style={{ flexShrink: 1 }}>
    {children}
  </Headline>
);
