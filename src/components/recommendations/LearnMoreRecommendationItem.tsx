/*
 * Fills the shared card with an article and opens it when pressed. An address on the own blog goes
 * to the blog's browser; another is first offered to the app's own link handling and reaches the
 * web browser only if that does not take it. Title and source come from the article details, so
 * the catalog's title and description are switched off and the title serves as the fallback.
 */
import { useHandleInternalLink } from '@/components/assistant/useHandleInternalLink';
import { openBlogInBrowser } from '@/components/blog/openBlogInBrowser';
import { isTideraBlogUrl } from '@/components/library/blogAddress';
import { openWebUrlInBrowser } from '@/components/web-page/openWebUrlInBrowser';
import { useTheme } from '@/design-system/theme/useTheme';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { convertToURLScheme } from '@/navigation/core/links';

import { ArticleDetails } from './ArticleDetails';
import { BaseRecommendationItem } from './BaseRecommendationItem';
import type { RecommendationItemProps } from './RecommendationItemProps';

/** An article to read. */
export function LearnMoreRecommendationItem(props: RecommendationItemProps) {
  const { id, metadata, title } = props.recommendation;
  const theme = useTheme();
  const handleInternalLink = useHandleInternalLink();
  // If it is missing, the card has neither details nor a main action, and pressing it does
  // nothing.
  const articleUrl = metadata?.articleUrl;

  // Failures while opening end in the log; the member sees no message about them.
  async function open(url: string) {
    posthogCapture('Recommendations - Open Article Pressed', { recommendationId: id, articleUrl });
    try {
      // The `await` matters: a bare `return` would let a rejected promise leave the function
      // without passing through the `catch` below.
      if (isTideraBlogUrl(url)) return await openBlogInBrowser(url);
      // A truthy result means that the link was handled within the app, so the browser must not
      // open as well.
      if (!handleInternalLink(convertToURLScheme(url))) await openWebUrlInBrowser(url, theme);
    } catch (error) {
      logger.error('Failed to open article URL', { articleUrl, error });
    }
  }
  return (
    <BaseRecommendationItem
      {...props}
      details={articleUrl && <ArticleDetails fallbackTitle={title} url={articleUrl} />}
      eventProperties={{ articleUrl }}
      icon="menu-book"
      label="Learn More"
      mainAction={
        articleUrl
          ? {
              buttonId: `recommendation.openArticle.${id}`,
              // `void` drops the promise on purpose, as `open` catches a failed opening itself.
              onPress: () => void open(articleUrl),
              systemIcon: 'safari',
              title: isTideraBlogUrl(articleUrl) ? 'Open Article' : 'Open',
            }
          : undefined
      }
      opensOnPress
      showCatalogTitleAndDescription={false}
    />
  );
}
