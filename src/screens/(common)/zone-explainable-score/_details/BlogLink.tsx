/*
 * Draws a text as an underlined link, which may shrink to wrap beside a bullet.
 */
import { openBlogInBrowser } from '@/components/blog/openBlogInBrowser';
import { Body } from '@/design-system/typography/Body';

interface BlogLinkProps {
  /**
   * Names the article and is handed on as it is.
   */
  slug: string;
  children: string;
  isBold?: boolean;
}

/** Opens an article of the blog inside the app. */
export const BlogLink = ({ slug, children, isBold = false }: BlogLinkProps) => (
  <Body
    color="interactive"
    fontWeight={isBold ? '600' : undefined}
    onPress={() => void openBlogInBrowser(slug)}
    style={{ flexShrink: 1, textDecorationLine: 'underline' }}>
    {children}
  </Body>
);
